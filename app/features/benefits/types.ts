/** Whole rupiah, calculated by the backend. The app does not add or subtract them. */
export interface FundEntitlement {
  totalFund?: number;
  llpFund?: number;
  flexFund?: number;
  year?: number;
}

export interface BenovaDashboard {
  /** Whether the employee can make claims now. */
  isClaim?: boolean;
  entitlement?: FundEntitlement;
  spending?: { usage?: number };
}

export interface InsurancePlan {
  plan?: string | number;
  totalAmount?: number;
  startDate?: string;
  endDate?: string;
  /** "IN-PROGRESS" while a change is being processed, then "APPROVED". */
  status?: string;
  updatedDateTime?: string;
  /** 0 when the employee may change the plan at all. */
  requestStatus?: number;
  /** The employee may change the plan now. */
  isUpdate?: boolean;
}

export interface InsurancePlanOption {
  id: string | number;
  plan: string | number;
  /** "upgrade", "downgrade" or another text. */
  type?: string;
  amount?: number;
  /** Taken from the flex fund for an upgrade, else added to it. */
  additionalAmount?: number;
  /** The opposite of its name: true, or any number but 0, when the flex fund does NOT suffice. */
  isSufficient?: boolean | number;
}

export interface BenovaPinRecord {
  pin?: string;
}
