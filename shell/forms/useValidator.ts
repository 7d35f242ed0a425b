import { useState } from 'react';

export interface ValidatorCheck<Field extends string = string> {
  /** The field that the message belongs to. */
  errorVar: Field;
  /** Answers true when the value is WRONG. */
  validator: () => boolean;
  message: () => string;
}

/** The messages of the fields that are wrong; none: the form is valid. */
export type FormErrors<Field extends string = string> = Partial<Record<Field, string>>;

/** Checks a form's fields together. Checks set later take the place of those given here. */
export function useValidator<Field extends string = string>(given: ValidatorCheck<Field>[] = []) {
  const [replaced, setValidators] = useState<ValidatorCheck<Field>[]>();

  const validate = () => {
    const failed = (replaced ?? given).filter(({ validator }) => validator());
    return Object.fromEntries(
      failed.map(({ errorVar, message }) => [errorVar, message()]),
    ) as FormErrors<Field>;
  };
  return { validate, setValidators };
}
