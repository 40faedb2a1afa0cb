/** The company's tests know the fields of the form by these. */
export const testID = (field: string) =>
  `FAMILY_COVID_INFORMATION.FAMILY_COVID_INFORMATION_CONTAINER.${field}`;
