import { showStatusSheet } from '../../status/showStatusSheet';
import { dismissDeposit, getDeposit } from '../process/depositStore';
import { lookOfDeposit } from './depositLooks';

/** Nothing while no deposit is followed. */
export function showDepositStatus() {
  const deposit = getDeposit();
  if (deposit.step !== 'followed') return;
  showStatusSheet('depositStatus', {
    title: 'vm_core:core.navigation.deposit',
    look: lookOfDeposit(deposit),
    onDismiss: dismissDeposit,
  });
}
