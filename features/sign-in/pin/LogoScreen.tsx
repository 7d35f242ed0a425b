import { Center, LoadingSpinner, Logo, ScrollContainer } from '@/ui-kit';

/** Stands behind the system's own question for a finger, and until the operator has answered. */
export const LogoScreen = () => (
  <ScrollContainer>
    <Center marginTop={48}>
      <Logo variant="horizontal" width={222} height={64} />
    </Center>
    <LoadingSpinner />
  </ScrollContainer>
);
