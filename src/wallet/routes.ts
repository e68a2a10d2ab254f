/*
 * Ties the wallet's route names to their screens and to the parameters they accept. The interface
 * part is seen only by the type checker, the table is what exists at run time, and both carry the
 * same names. A new route needs an entry in each.
 */
import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { BalanceScreen } from './balance/BalanceScreen';
import { AddBankScreen } from './bankCards/AddBankScreen';
import { SelectBankScreen } from './bankCards/SelectBankScreen';
import { FriendsHelpScreen } from './campaigns/FriendsHelpScreen';
import { InviteMemberScreen } from './campaigns/InviteMemberScreen';
import { MyBalanceShareScreen } from './campaigns/MyBalanceShareScreen';
import { ReductionRulesScreen } from './campaigns/ReductionRulesScreen';
import { CoinRulesScreen, CoinUseRuleScreen } from './coins/CoinRuleScreens';
import { LedgerScreen } from './coins/LedgerScreen';
import { CommissionScreen } from './commission/CommissionScreen';
import { DebitCardScreen } from './debitCard/DebitCardScreen';
import { MyWeShopScreen } from './earnings/MyWeShopScreen';
import { BindRelationScreen, WithdrawCashScreen } from './earnings/PaperForms';
import { InvitationCodeScreen } from './invite/InvitationCodeScreen';
import { CommissionDetailsScreen, OccupiedScreen } from './occupied/OccupiedScreens';
import { OverviewScreen } from './overview/OverviewScreen';
import { RulesScreen } from './overview/RulesScreen';
import { QrCodeScreen } from './qrCode/QrCodeScreen';
import { ChargeOrderScreen } from './recharge/ChargeOrderScreen';
import { RechargeScreen } from './recharge/RechargeScreen';
import { BalanceListScreen, CashRecordsScreen, MyCommissionScreen } from './records/RecordScreens';
import type { OnStewardChange } from './steward/ChangeStewardModel';
import { ChangeStewardScreen } from './steward/ChangeStewardScreen';
import { MyIndirectScreen, MyInvitationScreen } from './team/TeamScreens';
import { GetMoneyScreen } from './withdraw/GetMoneyScreen';

/**
 * Adds to the interface declared in that module instead of replacing it, so the wallet's names
 * join those already there.
 */
declare module '../core/navigation/routeParams' {
  interface RouteParams {
    commission: NoParams;
    GetMoney: NoParams;
    selectBank: NoParams;
    addBank: NoParams;
    balance: NoParams;
    myCommission: NoParams;
    balanceList: NoParams;
    cashRecords: NoParams;
    MyBalance: NoParams;
    /**
     * `OverviewModel.open` pushes this name and `balance` as literal texts, spelling included. A
     * rename has to be made there as well.
     */
    MyBanlanceRule: NoParams;
    Placeholder: NoParams;
    CommissionDetails: NoParams;
    myWeShop: NoParams;
    withdrawCash: NoParams;
    bindRelation: NoParams;
    bankCard: NoParams;
    myMirelBi: NoParams;
    mirelbiUseRule: NoParams;
    MirelBiRules: { vipLevel?: string | number };
    /**
     * `coin` may come as text or as a number; `RechargeScreen` reads it through `param.number()`
     * before the model sees it.
     */
    recharge: { coin?: string | number; orderNo?: string };
    chargeOrder: NoParams;
    myQrCode: NoParams;
    myInvitation: NoParams;
    myIndirect: { memberId?: Id };
    invitationCode: NoParams;
    /**
     * `done` is typed as a callback, which can be handed over only from code; a link made of text
     * could not carry it.
     */
    ChangeSteward: { done?: OnStewardChange };
    MyBalanceShare: NoParams;
    InviteMember: NoParams;
    friendsHelpWithCash: NoParams;
    reduction50Rules: { total?: Id; use?: Id; unUse?: Id; userName?: string };
  }
}

/** Commission is drawn in two ways: from `commission` to bank cards, from `balance` to WeChat. */
export const walletRoutes = {
  commission: () => CommissionScreen,
  GetMoney: () => GetMoneyScreen,
  selectBank: () => SelectBankScreen,
  addBank: () => AddBankScreen,
  // Easily confused with `MyBalance`, which opens the overview of all commission; this one is the
  // page that the overview's 可提佣金 row leads to.
  balance: () => BalanceScreen,
  myCommission: () => MyCommissionScreen,
  // Withdrawals in pages with a total on top, while `cashRecords` shows a single list without one.
  balanceList: () => BalanceListScreen,
  cashRecords: () => CashRecordsScreen,
  MyBalance: () => OverviewScreen,
  MyBanlanceRule: () => RulesScreen,
  // The name says nothing of the content: it opens the held-back commission, whose 转出明细 link in
  // turn pushes `CommissionDetails`.
  Placeholder: () => OccupiedScreen,
  CommissionDetails: () => CommissionDetailsScreen,
  myWeShop: () => MyWeShopScreen,
  withdrawCash: () => WithdrawCashScreen,
  bindRelation: () => BindRelationScreen,
  bankCard: () => DebitCardScreen,
  myMirelBi: () => LedgerScreen,
  mirelbiUseRule: () => CoinUseRuleScreen,
  MirelBiRules: () => CoinRulesScreen,
  recharge: () => RechargeScreen,
  chargeOrder: () => ChargeOrderScreen,
  myQrCode: () => QrCodeScreen,
  myInvitation: () => MyInvitationScreen,
  myIndirect: () => MyIndirectScreen,
  invitationCode: () => InvitationCodeScreen,
  ChangeSteward: () => ChangeStewardScreen,
  MyBalanceShare: () => MyBalanceShareScreen,
  InviteMember: () => InviteMemberScreen,
  friendsHelpWithCash: () => FriendsHelpScreen,
  reduction50Rules: () => ReductionRulesScreen,
} satisfies ScreenTable;
