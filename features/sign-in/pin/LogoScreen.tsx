import { Center, Logo, ScrollContainer } from '@/ui-kit';

/** Stands behind the system's own question for a finger. */
export const LogoScreen = () => (
  <ScrollContainer>
    <Center marginTop={48}>
      <Logo variant="horizontal" width={222} height={64} />
    </Center>
  </ScrollContainer>
);
