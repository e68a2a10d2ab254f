import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import { AddBankScreen } from './bankCards/AddBankScreen';
import { SelectBankScreen } from './bankCards/SelectBankScreen';
import { CommissionScreen } from './commission/CommissionScreen';
import { GetMoneyScreen } from './withdraw/GetMoneyScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    commission: NoParams;
    GetMoney: NoParams;
    selectBank: NoParams;
    addBank: NoParams;
  }
}

export const walletRoutes = {
  commission: () => CommissionScreen,
  GetMoney: () => GetMoneyScreen,
  selectBank: () => SelectBankScreen,
  addBank: () => AddBankScreen,
} satisfies ScreenTable;
