/** The company's own tests find the fields by these ids. */
export const testID = (field: string) =>
  `FAMILY_COVID_INFORMATION.FAMILY_COVID_INFORMATION_CONTAINER.${field}`;
