import type { ScreenContext } from '../../../core/screen/screenContext';
import { MobileChange } from '../MobileChange';
import { SavedExit } from '../SavedExit';
import { InviterChange } from './InviterChange';
import { RegionEditor } from './RegionEditor';
import { TextEditor } from './TextEditor';
import { isTextField, textFields } from './textFields';

type Params = { type: string; mobile: string; refreshData?: () => void };

/** The page for an item of the profile with its title; a link may name an item that there is not. */
export function openEditor(context: ScreenContext, { type, mobile, refreshData }: Params) {
  const exit = new SavedExit(context, refreshData);
  if (isTextField(type)) {
    const model = new TextEditor(type, exit, context.HUD);
    return { page: 'text', title: textFields[type].title, model, request: exit } as const;
  }
  switch (type) {
    case 'area':
      return { page: 'region', title: '选择地区', model: new RegionEditor(exit, context.HUD), request: exit } as const;
    case 'cardTypes':
      return { page: 'certificate', title: '证件类型', model: exit, request: exit } as const;
    case 'mobile': {
      const model = new MobileChange(context, { refreshData, areaCode: ({ contryCode }) => contryCode });
      model.sms.setPhoneNumber(mobile);
      return { page: 'mobile', title: '修改手机号', model, request: model } as const;
    }
    case 'changeLeader': {
      const model = new InviterChange(context, { mobile, refreshData });
      return { page: 'inviter', title: '更换上级', model, request: model } as const;
    }
    default:
      return { page: 'none', title: '', request: exit } as const;
  }
}

export type Editor = ReturnType<typeof openEditor>;
