/** How the chat vendor knows a user. It sends more fields than these, and wants most of them back. */
export interface ChatContact {
  id: string;
  /** The first is the employee's id. */
  socialIdWebchat?: string[];
  /** JSON texts of `ContactField`. */
  additionalField?: string[];
  [field: string]: unknown;
}

export interface ContactField {
  name: string;
  value?: unknown;
}
