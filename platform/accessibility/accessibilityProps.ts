type Props = Record<string, unknown>;

/** The phone reads these props as they are; the browser has names of its own for them. */
export const accessibilityProps = <P extends Props>(props: P): P => props;
