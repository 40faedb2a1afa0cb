/** What a guest may register as. */
export interface Role {
  id: string;
  name: string;
  /** Shown in place of the name. */
  value?: string;
}

/** What guests tell of themselves. */
export interface Registration {
  name: string;
  nik: string;
  employeeId: string;
  email: string;
  password: string;
  partnerName: string;
  workplace: string;
  roleID: string;
}
