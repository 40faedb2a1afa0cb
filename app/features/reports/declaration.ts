/*
 * Turns a declaration into what its row shows: whether it is good, the label, the status line and
 * the picture. The rules split on `hybridAssessment`, which changes what counts as leave and
 * whether `SICK` is an illness or a kind of leave. Labels and status lines compare the code in
 * upper case, whereas `iconOf` looks for a place by the workplace exactly as it was sent.
 */
import { EnvConfig } from '@/core/settings';
import type { Translate } from '@/i18n';

import type { Declaration } from './types';

/**
 * `LEAVE` is not among them, because it counts only together with an annual reason.
 */
const LEAVES = ['HOLIDAY', 'SICK', 'OTHER', 'ANNUAL'];

const isAnnualLeave = ({ reason = '' }: Declaration) => /Annual|Cuti/.test(reason);
const codeOf = ({ workplace }: Declaration) => workplace?.toUpperCase() ?? '';

/** Users who only report where they work are never shown as unwell. */
export const isGood = ({ hybridAssessment, healthStatus }: Declaration) =>
  hybridAssessment === true || healthStatus === 'GOOD';

/** The text below the picture of a declaration. */
export function labelOf(declaration: Declaration, t: Translate) {
  const code = codeOf(declaration);
  // With the hybrid assessment `SICK` is a leave, so it does not reach the check for unwell below.
  // A `LEAVE` for another reason falls through and shows its bare code.
  const isLeave = declaration.hybridAssessment
    ? LEAVES.includes(code) || (code === 'LEAVE' && isAnnualLeave(declaration))
    : code === 'HOLIDAY' || code === 'LEAVE';
  if (isLeave) return t('general.leave').toUpperCase();
  if (code === 'SICK') return t('general.unwell').toUpperCase();
  return code;
}

/** The declared place, and whether the code was scanned at the door. */
export function statusLineOf(declaration: Declaration, t: Translate) {
  const { workplace = '', hybridAssessment, qrScanned, assesmentAllowed } = declaration;
  const code = codeOf(declaration);
  // An unknown scan gives `false`, which `line` drops, so it is not mistaken for a missing scan.
  const scan =
    qrScanned != null && (qrScanned ? t('general.qr_scanned') : t('general.qr_not_scanned'));
  const permission =
    assesmentAllowed != null &&
    (assesmentAllowed ? t('general.allowed') : t('general.not_allowed'));
  // Empty parts go before the joining, so "WFO", `false` and "Scanned" give "WFO - Scanned".
  const line = (...parts: (string | false)[]) => parts.filter(Boolean).join(' - ');
  if (!hybridAssessment) {
    if (code === 'SICK') return '';
    const place = code === 'HOLIDAY' ? t('general.on_leave') : workplace;
    return line('Call Tree', place, permission, scan);
  }
  if (code === 'WFH') return workplace;
  if (LEAVES.includes(code)) return line(t('general.on_leave'), workplace, scan);
  if (code === 'LEAVE' && isAnnualLeave(declaration))
    return line(t('general.on_leave'), 'ANNUAL', scan);
  return line(workplace, scan);
}

const addressOfIcon = (code: string) =>
  `${EnvConfig.BASE_URL}/appvalue/ERT_WORKPLACE/${encodeURIComponent(code)}/icon`;

/** The address of the picture. Undefined for sick users, who have a picture in the app. */
export function iconOf(declaration: Declaration, places: { code: string; icon?: string }[] = []) {
  const { workplace, hybridAssessment } = declaration;
  // These leaves share the holiday picture; an annual reason is enough, whatever the workplace.
  if (hybridAssessment && (LEAVES.includes(workplace ?? '') || isAnnualLeave(declaration)))
    return addressOfIcon('HOLIDAY');
  if (!workplace || (!hybridAssessment && codeOf(declaration) === 'SICK')) return undefined;
  // A place that is unknown or has no icon gets an address built from its code.
  return places.find(({ code }) => code === workplace)?.icon ?? addressOfIcon(workplace);
}
