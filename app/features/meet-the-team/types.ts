interface Person {
  id: string;
  name: string;
  email?: string;
  title?: string;
}

export interface OrganizationPerson extends Person {
  /** One number, or several joined by "/". */
  mobilePhone?: string;
}

export interface OrganizationUnit {
  id: string;
  name: string;
  head?: OrganizationPerson;
  members?: OrganizationPerson[];
}

export interface StructureTeam {
  directorate?: OrganizationUnit;
  division?: OrganizationUnit;
  department?: OrganizationUnit;
}

export interface SupportTeamMember extends Person {
  /** One number, or several joined by "/". */
  phones?: string;
  showEmail?: boolean;
  showWhatsApps?: boolean;
  showPhone?: boolean;
}

export interface SupportTeam {
  id: string;
  name: string;
  members?: SupportTeamMember[];
}

/** Reported when the user contacts a member. */
export interface TeamInteraction {
  teamId: string;
  teamMemberId: string;
  channel: 'EMAIL' | 'PHONE' | 'WA';
}
