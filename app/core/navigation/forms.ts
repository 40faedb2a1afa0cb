import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** The keys of the screens with a form. */
const forms = new Set<string>();

export const hasForm = (key: string) => forms.has(key);
/** Whether any open screen has one, also below others. */
export const isFormOpen = () => forms.size > 0;

/** Tells that the user may type or tick something in the screen: see `openAboveForms`. `Form` does it by itself. */
export function useFormInScreen() {
  const key = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!key) return;
    forms.add(key);
    return () => void forms.delete(key);
  }, [key]);
}
