/*
 * Declares the account area's routes twice over: once as types, saying which parameters each name
 * takes, and once as a table leading from the name to its screen. The type half merges into the
 * RouteParams of the navigation core, so callers elsewhere are checked against it. A new route
 * needs an entry in both halves under exactly the same name, capitals included.
 */
import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Id } from '../core/util/read';
import { HelpDetailScreen } from './help/HelpDetailScreen';
import { HelpScreen } from './help/HelpScreen';
import { AccountLoginScreen } from './login/AccountLoginScreen';
import { AgreementScreen } from './login/agreement/AgreementScreen';
import { CheckPhoneScreen } from './login/CheckPhoneScreen';
import { ChoiceContryScreen } from './login/ChoiceContryScreen';
import type { SetContry } from './login/ChoiceContryModel';
import { CodeLoginScreen } from './login/CodeLoginScreen';
import { InviterScreen } from './login/InviterScreen';
import { LoginScreen } from './login/LoginScreen';
import type { MapId } from './login/mapId';
import { PersonalCenterScreen } from './me/PersonalCenterScreen';
import { ForgotPasswordScreen } from './password/ForgotPasswordScreen';
import { ChangePhoneScreen } from './profile/ChangePhoneScreen';
import { FieldEditorScreen } from './profile/editor/FieldEditorScreen';
import { IdentificationScreen } from './profile/identity/IdentificationScreen';
import { RealNameScreen } from './profile/identity/RealNameScreen';
import { ProfileScreen } from './profile/ProfileScreen';
import { NewRegisterScreen } from './register/NewRegisterScreen';
import { RegisterScreen } from './register/RegisterScreen';
import { WeChatBindPhoneScreen } from './register/WeChatBindPhoneScreen';
import { AboutUsScreen } from './settings/AboutUsScreen';
import { AccountSecurityScreen } from './settings/AccountSecurityScreen';
import { PersonalCenterSettingScreen } from './settings/PersonalCenterSettingScreen';
import { SettingScreen } from './settings/SettingScreen';
import { BindPhoneNumberScreen } from './steward/BindPhoneNumberScreen';
import { BindStewardScreen } from './steward/BindStewardScreen';

/**
 * Module augmentation adds these keys to the existing interface instead of replacing it. The path
 * must lead to the module that declares RouteParams, or the merge does not happen.
 */
declare module '../core/navigation/routeParams' {
  interface RouteParams {
    myHelp: NoParams;
    helpDetail: { id?: Id };

    /** Some gates name a card type, which the landing does not need. */
    login: { type?: string | number };
    codeLogin: { type?: number; mapId?: MapId; openId?: string };
    accountLogin: NoParams;
    invitationCodeLoginPage: { ql_mid?: Id };
    /**
     * Carries a type from the choice page's own model, so a change to SetContry there reaches each
     * caller that opens this route.
     */
    choiceContry: { setContry?: SetContry };
    checkPhone: NoParams;
    agreement: NoParams;
    register: NoParams;
    /**
     * `mapId` is plain text here but a MapId for `weChatBindPhone`, so a value cannot be moved
     * between the two without a look at its type. NewRegisterModel raises a `popNumber` below 1 to
     * 1.
     */
    newRegister: { type?: number; mapId?: string; popNumber?: number };
    weChatBindPhone: { type?: number; mapId?: MapId };
    forgotPassword: { type?: number };
    changePwd: { type?: number };
    settingPassword: { type?: number };
    BindPhoneNumber: { mapId?: MapId };
    /**
     * `mobile` and `areaCode` are the only required parameters in this list; the other routes can
     * be opened without giving a value.
     */
    BindSteward: { mobile: string; areaCode: string; mapId?: MapId };

    personalCenter: NoParams;
    memberInfo: NoParams;
    /**
     * `refreshData` is a function, so it can only be handed over by running code and not written
     * into a link. The same holds for `changePhone`.
     */
    memberInfoDetermine: { type?: string; mobile?: string; refreshData?: () => void };
    changePhone: { refreshData?: () => void };
    IdentificationPage: NoParams;
    IdentificationConfirmPage: {
      idNumber?: Id;
      userName?: string;
      type?: string | number;
      errorCount?: string | number;
    };
    PersonalCenterSetting: NoParams;
    PersonalProblemFeedback: NoParams;
    setting: NoParams;
    aboutUs: NoParams;
  }
}

/**
 * Each entry is a function, so a screen is looked up when its entry is called and not while the
 * table is being built. `satisfies` checks the table's shape yet keeps its exact keys in the type,
 * where an annotation would widen them to those of ScreenTable.
 */
export const accountRoutes = {
  myHelp: () => HelpScreen,
  helpDetail: () => HelpDetailScreen,
  login: () => LoginScreen,
  codeLogin: () => CodeLoginScreen,
  accountLogin: () => AccountLoginScreen,
  invitationCodeLoginPage: () => InviterScreen,
  choiceContry: () => ChoiceContryScreen,
  checkPhone: () => CheckPhoneScreen,
  agreement: () => AgreementScreen,
  register: () => RegisterScreen,
  newRegister: () => NewRegisterScreen,
  weChatBindPhone: () => WeChatBindPhoneScreen,
  // This and the next two names open one and the same screen, so a change to ForgotPasswordScreen
  // touches all three.
  forgotPassword: () => ForgotPasswordScreen,
  changePwd: () => ForgotPasswordScreen,
  settingPassword: () => ForgotPasswordScreen,
  BindPhoneNumber: () => BindPhoneNumberScreen,
  BindSteward: () => BindStewardScreen,
  personalCenter: () => PersonalCenterScreen,
  // The names of routes and screens need not match, here or further down: look up the screen in
  // this table before changing it, and do not infer it from the route's name.
  memberInfo: () => ProfileScreen,
  memberInfoDetermine: () => FieldEditorScreen,
  changePhone: () => ChangePhoneScreen,
  IdentificationPage: () => IdentificationScreen,
  IdentificationConfirmPage: () => RealNameScreen,
  PersonalCenterSetting: () => PersonalCenterSettingScreen,
  PersonalProblemFeedback: () => AccountSecurityScreen,
  setting: () => SettingScreen,
  aboutUs: () => AboutUsScreen,
} satisfies ScreenTable;
