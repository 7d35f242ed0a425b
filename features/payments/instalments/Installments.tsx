/*
 * Builds the heading, a tile for each plan and the rename button from a single call of
 * useInstallments, so that they share one state. The rename button waits for the end of loading,
 * and also appears after an error or without plans.
 */
import { InstallmentsHeading } from './InstallmentsHeading';
import { InstallmentsTile } from './InstallmentsTile';
import { RenameButton } from './RenameButton';
import { useInstallments } from './useInstallments';

/** What was bought on the selected agreement. */
export function Installments() {
  const { moveToInstallmentsDetails, ...plans } = useInstallments();
  return (
    <>
      <InstallmentsHeading {...plans} />
      {plans.instalmentPlans.map((item, position) => (
        <InstallmentsTile key={position} item={item} onPress={() => moveToInstallmentsDetails(item)} />
      ))}
      {!plans.isLoading && <RenameButton />}
    </>
  );
}
