/*
 * Answers the calls about an employee's benefits: funds, insurance plan, PIN, attachments and
 * claims. Each route finds the caller's account through accountOf and leaves the rules for plans,
 * amounts and claims to the functions in benefits. The handlers themselves mostly turn loose input
 * into the types these expect. The accounts are seeded once per backend and changed in place, so
 * programme and claims see each other's changes.
 */
import type {
  ClaimCategory,
  ClaimItem,
  ItemCategory,
} from '../../app/features/benefits/claim-types';
import { envelope, refuse, type Backend, type Call } from '../backend';
import * as benefits from '../records/benefit-accounts';
import { seedAccounts, type BenefitAccount } from '../seeds/benefit-accounts';
import { createUploads, type Form } from '../uploads';

/**
 * Takes the whole call, so that a route cannot pick an account other than that of its employee.
 */
type AccountOf = (call: Call) => BenefitAccount;

export default (): Backend => {
  const accounts = seedAccounts();
  // Refuses an employee without an account, so no route has to deal with a missing one.
  const accountOf: AccountOf = ({ employee }) =>
    accounts.get(employee.id) ?? refuse(400, 0, 'employeId not register in benova');
  return { ...programme(accountOf), ...claims(accountOf) };
};

const programme = (accountOf: AccountOf): Backend => ({
  'GET /benova/my-dashboard': (call) => {
    const account = accountOf(call);
    return envelope({ isClaim: account.isOpen, ...benefits.fundsOf(account) });
  },
  'GET /benova/my-entitle': (call) => envelope(benefits.fundsOf(accountOf(call)).entitlement),
  'GET /benova/relationship': (call) => envelope(accountOf(call).relationships),
  'GET /benova/my-price-unit': (call) => envelope({ amount: accountOf(call).leavePrice }),

  'GET /benova/my-insurance': (call) => envelope(accountOf(call).plan),
  'GET /benova/change-request': (call) => envelope(benefits.plansFor(accountOf(call))),
  'POST /benova/my-insurance': (call: Call<{ plan?: string }>) => {
    // A missing plan arrives as the text "undefined", so changePlan gets a string in any case.
    benefits.changePlan(accountOf(call), String(call.body?.plan));
    return envelope();
  },

  'GET /benova/user-pin': (call) => envelope({ pin: accountOf(call).pin }),
  /** The reply to a refused PIN has a good status, too: only its code is different. */
  'POST /benova/user-pin': (call: Call<{ pin?: string }>) => {
    const account = accountOf(call);
    const pin = String(call.body?.pin);
    // Takes exactly four digits that differ from the present PIN: "0427" passes, "427" and a
    // repeated PIN do not. A refused one leaves the account as it was, and the reply carries the
    // old PIN.
    const isNew = /^\d{4}$/.test(pin) && pin !== account.pin;
    if (isNew) account.pin = pin;
    return envelope({ pin: account.pin }, { errorCode: isNew ? 0 : 17001 });
  },
});

function claims(accountOf: AccountOf): Backend {
  // Holds the files, while each account holds the ids of its own. Both have to be kept in step
  // when a file comes or goes.
  const uploads = createUploads({ types: ['image/', 'application/pdf'] });
  return {
    'GET /benova/my-reimbursement': (call) => {
      const account = accountOf(call);
      const { status } = account;
      return envelope({
        status,
        ...benefits.fundsOf(account),
        claims: benefits.claimsOf(account),
      });
    },
    'POST /benova/my-reimbursement': (call) => {
      benefits.submit(accountOf(call));
      return envelope();
    },

    'POST /benova/attachment': (call: Call<Form>) => {
      const { id } = uploads.keep(call.body);
      accountOf(call).attachments.add(id);
      return envelope(id);
    },
    'DELETE /benova/attachment/:id': (call) => {
      const { id } = call.params;
      // Deleting from the account tells at the same time whether the id was there. An id of
      // another account ends here with a 404, before the file is touched.
      if (!accountOf(call).attachments.delete(id)) refuse(404);
      uploads.remove(id);
      return envelope();
    },

    'POST /benova/check-claim-amount': (call: Call<{ category?: string; amount?: number }>) => {
      const category = categoryOf(String(call.body?.category));
      // A missing amount becomes NaN, not 0, so it is not mistaken for a claim of nothing. The
      // check speaks through a refusal; getting past it means the amount is valid.
      benefits.checkAmount(accountOf(call), category, Number(call.body?.amount));
      return envelope({ valid: true });
    },
    'POST /benova/my-pension': (call: Call<{ amount?: number }>) => {
      benefits.savePension(accountOf(call), Number(call.body?.amount));
      return envelope();
    },
    'POST /benova/my-leaves': (call: Call<{ leaves?: number }>) => {
      benefits.saveLeaves(accountOf(call), Number(call.body?.leaves));
      return envelope();
    },

    'GET /benova/my-claim/:category': (call) =>
      envelope(benefits.claimOf(accountOf(call), categoryOf(call.params.category))?.items ?? []),
    'POST /benova/my-claim/:category': (call: Call<ClaimItem[]>) => {
      // Only categories with items get through here; pension and leave are saved by their own
      // routes above.
      benefits.saveItems(accountOf(call), itemCategoryOf(call.params.category), call.body);
      return envelope();
    },
    'DELETE /benova/my-claim/:category': (call) => {
      // Without an id the whole claim goes, so all five categories are allowed. The route below
      // removes a single item and needs a category that has items.
      benefits.remove(accountOf(call), categoryOf(call.params.category));
      return envelope();
    },
    'DELETE /benova/my-claim/:category/:id': (call) => {
      benefits.remove(accountOf(call), itemCategoryOf(call.params.category), call.params.id);
      return envelope();
    },
    'GET /benova/my-claim/:category/reason': (call) => {
      // There may be no claim in this category yet; the reason is then undefined and the call
      // still succeeds.
      const claim = benefits.claimOf(accountOf(call), categoryOf(call.params.category));
      return envelope({ reason: claim?.reason });
    },
  };
}

/** "Education", "LEAVE", "Leaves": the app writes them in several ways. */
function categoryOf(text: string): ClaimCategory {
  // Upper case has to come first, as the replacement looks for capitals: "Leaves" becomes "LEAVES"
  // and then "LEAVE". A plain "LEAVE" passes unchanged.
  const wanted = text.toUpperCase().replace('LEAVES', 'LEAVE');
  const categories: ClaimCategory[] = ['EDUCATION', 'WELLNESS', 'TRAVEL', 'PENSION', 'LEAVE'];
  // Searching the typed list gives back a ClaimCategory instead of a loose string. The refusal
  // quotes the text as it came.
  return categories.find((category) => category === wanted) ?? refuse(400, `No category ${text}`);
}

/** Pension and leave have addresses of their own. */
function itemCategoryOf(text: string): ItemCategory {
  // An unknown text is refused by categoryOf already, with its own message; the refusal below is
  // for the two known categories without items.
  const category = categoryOf(text);
  return category === 'PENSION' || category === 'LEAVE' ? refuse(400) : category;
}
