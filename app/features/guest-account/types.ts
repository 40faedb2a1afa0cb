/** A role for which guests can register. */
export interface Role {
  id: string;
  name: string;
  /** Shown in place of the name. */
  value?: string;
}

/** The data that guests enter. */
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
