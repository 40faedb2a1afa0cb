import { createContext, useContext, useId } from 'react';

interface Facts {
  required?: boolean;
  /** Something is wrong with what stands in the field. */
  isInvalid?: boolean;
  /** The ids of the error and the hint. */
  describedBy?: string;
}

/** What a `Field` knows of the inputs inside. */
export const FieldFacts = createContext<Facts>({});

/**
 * Ties an input to its errors and hints for screen readers: spread `facts` over the input, and give
 * `noteId` to the text below it that the input shows itself. React Native's types do not know these facts.
 */
export function useFieldFacts(own: { hasError?: boolean; hasNote?: boolean } = {}) {
  const { required, isInvalid, describedBy } = useContext(FieldFacts);
  const noteId = useId();
  const notes = [own.hasNote && noteId, describedBy].filter(Boolean).join(' ');
  const description = { 'aria-describedby': notes || undefined };
  const hasError = own.hasError || isInvalid;
  return {
    noteId,
    /** The only one of these facts that a button may have. */
    description: description as object,
    facts: {
      ...description,
      'aria-invalid': hasError || undefined,
      'aria-required': required || undefined,
    } as object,
  };
}
