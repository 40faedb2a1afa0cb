import { useCallback, useState } from 'react';

import type { Checked } from '@/components/fields/CustomTextInput';

/** Lets a button show the errors of all fields of its form. Each field takes `ref={field}`. */
export function useChecks() {
  const [fields] = useState(() => new Set<Checked>());
  const field = useCallback(
    (input: Checked | null) => {
      if (!input) return undefined;
      fields.add(input);
      return () => void fields.delete(input);
    },
    [fields],
  );
  const checkAll = () => fields.forEach((input) => input.checkValidation(true));
  return { field, checkAll };
}
