import { TrustedDeviceContactType } from '@/core/store';
import { MailIcon, MessageIcon } from '@/ui-kit';

/** Codes come by mail or as text messages. */
export const ContactIcon = ({ contactType }: { contactType: TrustedDeviceContactType }) =>
  contactType === TrustedDeviceContactType.MAIL ? <MailIcon /> : <MessageIcon />;
