import type { ScreenContext } from '../../../core/screen/screenContext';
import { MobileChange } from '../MobileChange';
import { SavedExit } from '../SavedExit';
import { LeaderChange } from './LeaderChange';
import { RegionEditor } from './RegionEditor';
import { TextEditor } from './TextEditor';
import { isTextField, textFields } from './textFields';

type Params = { type: string; mobile: string; refreshData?: () => void };

/** The page for an item of the profile with its title; a link may name an item that there is not. */
export function openEditor(context: ScreenContext, { type, mobile, refreshData }: Params) {
  const exit = new SavedExit(context, refreshData);
  const isRequesting = () => exit.isRequesting;
  if (isTextField(type)) {
    const model = new TextEditor(type, exit, context.HUD);
    return { page: 'text', title: textFields[type].title, model, isRequesting } as const;
  }
  switch (type) {
    case 'area':
      return { page: 'region', title: '选择地区', model: new RegionEditor(exit, context.HUD), isRequesting } as const;
    case 'cardTypes':
      return { page: 'certificate', title: '证件类型', model: exit, isRequesting } as const;
    case 'mobile': {
      const model = new MobileChange(context, { refreshData, areaCode: ({ contryCode }) => contryCode });
      model.sms.setPhoneNumber(mobile);
      return { page: 'mobile', title: '修改手机号', model, isRequesting: model.isRequesting } as const;
    }
    case 'changeLeader': {
      const model = new LeaderChange(context, { mobile, refreshData });
      return { page: 'leader', title: '更换上级', model, isRequesting: model.isRequesting } as const;
    }
    default:
      return { page: 'none', title: '', isRequesting } as const;
  }
}

export type Editor = ReturnType<typeof openEditor>;
