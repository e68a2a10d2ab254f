import { UploadBaseUrl } from '../../core/api/hosts';
import { UploadImage } from '../../core/api/leaderPaths';
import type { Api } from '../../core/request/api';
import { asText } from '../../core/util/read';

/** The address of the stored photo; empty when it was not taken. */
export async function uploadPhoto(api: Api, file: string): Promise<string> {
  return asText((await api.post(UploadBaseUrl + UploadImage, { file })).reply?.url);
}
