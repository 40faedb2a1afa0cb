import type { Reimbursement } from './claim-actions';
import type { ClaimCategory, ClaimCategorySummary } from './claim-types';

// These show a saved change at once, even if the claims cannot be reloaded.

/** Replaces the claim of a category, or removes it when none is given. */
export function withClaim(
  before: Reimbursement,
  category: ClaimCategory,
  claim?: ClaimCategorySummary,
): Reimbursement {
  const others = (before.claims?.items ?? []).filter((each) => each.category !== category);
  return { ...before, claims: { ...before.claims, items: claim ? [...others, claim] : others } };
}

/** The claims after all of them were sent for approval. */
export function submitted({ claims, ...before }: Reimbursement): Reimbursement {
  const status = 'SUBMITTED';
  const items = claims?.items?.map((claim) =>
    claim.status === 'DRAFT' ? { ...claim, status } : claim,
  );
  return { ...before, status, claims: { status, items } };
}
