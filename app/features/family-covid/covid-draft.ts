/*
 * Converts between a stored case, the draft that the form edits, and the body that is sent.
 * draftOf resolves the codes and ids of a record to entries of the choices, and bodyOf turns those
 * entries back into codes and ids once all required answers are there. The functions are pure: the
 * detailed conditions and the knowledge of a stored photo are passed in, because neither is part
 * of the draft.
 */
import { regexText } from '@/core/validations';
import type { AppValue } from '@/features/family-members/public';
import type { PickedFile } from '@/platform/files/types';

import type {
  Choices,
  CovidRelationship,
  DetailedCondition,
  FamilyCovidBody,
  FamilyCovidRecord,
} from './types';

interface ContactDraft {
  /**
   * Unique within the list and unchanged while the contact exists, so a row can be found after
   * others are removed.
   */
  key: number;
  name: string;
}

/** The values of the form. Dates are "YYYY-MM-DD". */
export interface CovidDraft {
  relationship?: CovidRelationship;
  relationshipText: string;
  fullName: string;
  address: string;
  lastDateWFO: string;
  contacts: ContactDraft[];
  condition?: AppValue;
  swabType?: AppValue;
  swabTestDate: string;
  photo?: PickedFile;
}

/**
 * Shared by all new cases, so it must not be mutated; edits have to copy it.
 */
const emptyDraft: CovidDraft = {
  relationshipText: '',
  fullName: '',
  address: '',
  lastDateWFO: '',
  contacts: [],
  swabTestDate: '',
};

export function draftOf(
  { relationships, conditions, swabTypes }: Choices,
  record?: FamilyCovidRecord,
) {
  if (!record) return emptyDraft;
  const { freeText, lastDateWFO, contactTracing } = record.relationshipDetail ?? {};
  // An id or code that is no longer among the choices gives undefined, so that question counts as
  // unanswered and must be chosen again. The two parts of a contact become one editable text:
  // "Ayu" and "Finance" give "Ayu, Finance", and "Budi" alone stays "Budi".
  const draft: CovidDraft = {
    relationship: relationships.find(({ id }) => id === record.relationshipId),
    relationshipText: freeText ?? '',
    fullName: record.fullName ?? '',
    address: record.address ?? '',
    lastDateWFO: lastDateWFO ?? '',
    contacts: (contactTracing ?? []).map(({ value1, value2 }, key) => ({
      key,
      name: [value1, value2].filter(Boolean).join(', '),
    })),
    condition: conditions.find(({ code }) => code === record.currentCondition),
    swabType: swabTypes.find(({ code }) => code === record.swabTestType),
    swabTestDate: record.swabTestDate ?? '',
  };
  return draft;
}

const isTold = (text: string) => text.trim() !== '';

/**
 * The length check is needed because every is true for an empty list.
 */
const hasContacts = ({ contacts }: CovidDraft) =>
  contacts.length > 0 && contacts.every(({ name }) => isTold(name));

/**
 * One more than the highest key in use: 0 and 2 give 3. The -1 makes the first key 0, where
 * Math.max without arguments would give -Infinity.
 */
export const newContact = (contacts: ContactDraft[]): ContactDraft => ({
  key: Math.max(-1, ...contacts.map(({ key }) => key)) + 1,
  name: '',
});

/** The request body; undefined while the form is incomplete. */
export function bodyOf(
  draft: CovidDraft,
  detailConditions: DetailedCondition[],
  hasSavedPhoto: boolean,
): FamilyCovidBody | undefined {
  const { relationship, relationshipText, fullName, address, lastDateWFO, contacts } = draft;
  const { condition, swabType, swabTestDate } = draft;
  // Beyond checking completeness, this narrows the types, so the fields can be read below without
  // further checks.
  if (!relationship || !condition || !swabType || !swabTestDate) return undefined;
  if (!draft.photo && !hasSavedPhoto) return undefined;
  if (!isTold(fullName) || !isTold(address) || detailConditions.length === 0) return undefined;
  const { id, hasFreeText, hasTracingFeature } = relationship;
  // Free text is checked only if the relationship asks for it; a leftover text from an earlier
  // choice does not block the form.
  if (hasFreeText && !(isTold(relationshipText) && regexText.test(relationshipText)))
    return undefined;
  if (hasTracingFeature && !(lastDateWFO && hasContacts(draft))) return undefined;
  // The whole text goes into value1, so a contact stored in two parts is sent back as one.
  const contactTracing = contacts.map(({ name }) => ({ value1: name }));
  // Spreading false adds nothing, so a relationship with neither feature sends an empty
  // relationshipDetail, even if the draft still holds contacts or free text from an earlier
  // choice.
  return {
    address,
    currentCondition: condition.code,
    detailConditions,
    fullName,
    relationshipDetail: {
      ...(hasTracingFeature && { contactTracing, id, lastDateWFO }),
      ...(hasFreeText && { freeText: relationshipText }),
    },
    relationshipId: id,
    swabTestDate,
    swabTestType: swabType.code,
  };
}

/** Whether leaving the form would lose any input. */
export const isBegun = (draft: CovidDraft, detailConditions: DetailedCondition[]) =>
  [
    draft.relationship,
    draft.condition,
    draft.swabType,
    draft.swabTestDate,
    draft.photo,
    draft.lastDateWFO,
    draft.fullName.trim(),
    draft.address.trim(),
  ].some(Boolean) ||
  detailConditions.length > 0 ||
  hasContacts(draft);
