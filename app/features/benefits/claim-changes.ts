import type { Reimbursement } from './claim-actions';
import type { ClaimCategory, ClaimCategorySummary } from './claim-types';

// What the backend has taken shows at once, and also when the claims cannot be loaded anew.

/** The claims with another claim of the category, or without one. */
export function withClaim(
  before: Reimbursement,
  category: ClaimCategory,
  claim?: ClaimCategorySummary,
): Reimbursement {
  const others = (before.claims?.items ?? []).filter((each) => each.category !== category);
  return { ...before, claims: { ...before.claims, items: claim ? [...others, claim] : others } };
}

/** The claims after all of them were sent to who decides. */
export function submitted({ claims, ...before }: Reimbursement): Reimbursement {
  const status = 'SUBMITTED';
  const items = claims?.items?.map((claim) =>
    claim.status === 'DRAFT' ? { ...claim, status } : claim,
  );
  return { ...before, status, claims: { status, items } };
}
