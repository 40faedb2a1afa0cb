import type { ClaimItem, ItemCategory } from '../../app/features/benefits/claim-types';
import { envelope, Refusal, type Backend, type Call } from '../backend';
import { benefitAccounts, categoryOf } from '../benefit-accounts';
import { createUploads, type Form } from '../uploads';

/** Pension and leave have addresses of their own. */
function itemCategoryOf(text: string): ItemCategory {
  const category = categoryOf(text);
  if (category === 'PENSION' || category === 'LEAVE') throw new Refusal(400);
  return category;
}

export default (): Backend => {
  const accounts = benefitAccounts();
  const uploads = createUploads({ types: ['image/', 'application/pdf'] });

  return {
    'GET /benova/my-dashboard': ({ employee }) => {
      const account = accounts.of(employee);
      return envelope({ isClaim: account.isOpen, ...accounts.funds(account) });
    },

    'GET /benova/my-insurance': ({ employee }) => envelope(accounts.of(employee).plan),
    'GET /benova/change-request': ({ employee }) =>
      envelope(accounts.insurancePlans(accounts.of(employee))),
    'POST /benova/my-insurance': ({ employee, body }: Call<{ plan?: string }>) => {
      accounts.changePlan(accounts.of(employee), String(body?.plan));
      return envelope();
    },

    'GET /benova/user-pin': ({ employee }) => envelope({ pin: accounts.of(employee).pin }),
    // Both are answered as good: only the code tells them apart.
    'POST /benova/user-pin': ({ employee, body }: Call<{ pin?: string }>) => {
      const account = accounts.of(employee);
      const pin = String(body?.pin);
      const isNew = /^\d{4}$/.test(pin) && pin !== account.pin;
      if (isNew) account.pin = pin;
      return envelope({ pin: account.pin }, { status: 200, errorCode: isNew ? 0 : 17001 });
    },

    'GET /benova/my-reimbursement': ({ employee }) => {
      const account = accounts.of(employee);
      const claims = accounts.claims(account);
      return envelope({ status: account.status, ...accounts.funds(account), claims });
    },
    'POST /benova/my-reimbursement': ({ employee }) => {
      accounts.submit(accounts.of(employee));
      return envelope();
    },
    'GET /benova/my-entitle': ({ employee }) =>
      envelope(accounts.funds(accounts.of(employee)).entitlement),
    'GET /benova/relationship': ({ employee }) => envelope(accounts.of(employee).relationships),
    'GET /benova/my-price-unit': ({ employee }) =>
      envelope({ amount: accounts.of(employee).leavePrice }),

    'POST /benova/attachment': ({ employee, body }: Call<Form>) => {
      const { id } = uploads.keep(body);
      accounts.of(employee).attachments.add(id);
      return envelope(id);
    },
    'DELETE /benova/attachment/:id': ({ employee, params: { id } }) => {
      if (!accounts.of(employee).attachments.delete(id)) throw new Refusal(404);
      uploads.remove(id);
      return envelope();
    },

    'POST /benova/check-claim-amount': ({
      employee,
      body,
    }: Call<{ category?: string; amount?: number }>) => {
      const category = categoryOf(String(body?.category));
      accounts.checkAmount(accounts.of(employee), category, Number(body?.amount));
      return envelope({ valid: true });
    },
    'POST /benova/my-pension': ({ employee, body }: Call<{ amount?: number }>) => {
      accounts.savePension(accounts.of(employee), Number(body?.amount));
      return envelope();
    },
    'POST /benova/my-leaves': ({ employee, body }: Call<{ leaves?: number }>) => {
      accounts.saveLeaves(accounts.of(employee), Number(body?.leaves));
      return envelope();
    },

    'GET /benova/my-claim/:category': ({ employee, params }) => {
      const category = categoryOf(params.category);
      const claim = accounts.of(employee).claims.find((each) => each.category === category);
      return envelope(claim?.items ?? []);
    },
    'POST /benova/my-claim/:category': ({ employee, params, body }: Call<ClaimItem[]>) => {
      accounts.saveItems(accounts.of(employee), itemCategoryOf(params.category), body);
      return envelope();
    },
    'DELETE /benova/my-claim/:category': ({ employee, params }) => {
      accounts.remove(accounts.of(employee), categoryOf(params.category));
      return envelope();
    },
    'DELETE /benova/my-claim/:category/:id': ({ employee, params }) => {
      accounts.remove(accounts.of(employee), itemCategoryOf(params.category), params.id);
      return envelope();
    },
    'GET /benova/my-claim/:category/reason': ({ employee, params }) => {
      const category = categoryOf(params.category);
      const claim = accounts.of(employee).claims.find((each) => each.category === category);
      return envelope({ reason: claim?.reason });
    },
  };
};
