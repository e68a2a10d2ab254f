import { useNavigator } from '../../core/screen/contexts';
import type { SmsCode } from './SmsCode';

/** Opens the list of dialling codes; the chosen one goes to the phone number of `sms`. */
export function useContryChoice({ setContry }: SmsCode): () => void {
  const navigator = useNavigator();
  return () => navigator.push('choiceContry', { setContry }, 'bottom');
}
