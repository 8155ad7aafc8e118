import { __iconData as ArrowDown } from 'lucide-react-native/icons/arrow-down';
import { __iconData as ArrowDownUp } from 'lucide-react-native/icons/arrow-down-up';
import { __iconData as ArrowLeft } from 'lucide-react-native/icons/arrow-left';
import { __iconData as ArrowRight } from 'lucide-react-native/icons/arrow-right';
import { __iconData as ArrowUp } from 'lucide-react-native/icons/arrow-up';
import { __iconData as Bell } from 'lucide-react-native/icons/bell';
import { __iconData as Bookmark } from 'lucide-react-native/icons/bookmark';
import { __iconData as Briefcase } from 'lucide-react-native/icons/briefcase';
import { __iconData as Calendar } from 'lucide-react-native/icons/calendar';
import { __iconData as Camera } from 'lucide-react-native/icons/camera';
import { __iconData as Check } from 'lucide-react-native/icons/check';
import { __iconData as CheckCheck } from 'lucide-react-native/icons/check-check';
import { __iconData as ChevronDown } from 'lucide-react-native/icons/chevron-down';
import { __iconData as ChevronLeft } from 'lucide-react-native/icons/chevron-left';
import { __iconData as ChevronRight } from 'lucide-react-native/icons/chevron-right';
import { __iconData as ChevronUp } from 'lucide-react-native/icons/chevron-up';
import { __iconData as CircleCheck } from 'lucide-react-native/icons/circle-check';
import { __iconData as CircleExclamationPoint } from 'lucide-react-native/icons/circle-exclamation-point';
import { __iconData as CirclePlus } from 'lucide-react-native/icons/circle-plus';
import { __iconData as CircleQuestionMark } from 'lucide-react-native/icons/circle-question-mark';
import { __iconData as CircleUserRound } from 'lucide-react-native/icons/circle-user-round';
import { __iconData as CircleX } from 'lucide-react-native/icons/circle-x';
import { __iconData as Clock } from 'lucide-react-native/icons/clock';
import { __iconData as Copy } from 'lucide-react-native/icons/copy';
import { __iconData as Dot } from 'lucide-react-native/icons/dot';
import { __iconData as Ellipsis } from 'lucide-react-native/icons/ellipsis';
import { __iconData as EllipsisVertical } from 'lucide-react-native/icons/ellipsis-vertical';
import { __iconData as Eye } from 'lucide-react-native/icons/eye';
import { __iconData as EyeClosed } from 'lucide-react-native/icons/eye-closed';
import { __iconData as EyeOff } from 'lucide-react-native/icons/eye-off';
import { __iconData as FileText } from 'lucide-react-native/icons/file-text';
import { __iconData as Flag } from 'lucide-react-native/icons/flag';
import { __iconData as Folder } from 'lucide-react-native/icons/folder';
import { __iconData as Funnel } from 'lucide-react-native/icons/funnel';
import { __iconData as GraduationCap } from 'lucide-react-native/icons/graduation-cap';
import { __iconData as Heart } from 'lucide-react-native/icons/heart';
import { __iconData as House } from 'lucide-react-native/icons/house';
import { __iconData as Image } from 'lucide-react-native/icons/image';
import { __iconData as Laptop } from 'lucide-react-native/icons/laptop';
import { __iconData as Link } from 'lucide-react-native/icons/link';
import { __iconData as List } from 'lucide-react-native/icons/list';
import { __iconData as ListFilter } from 'lucide-react-native/icons/list-filter';
import { __iconData as LogOut } from 'lucide-react-native/icons/log-out';
import { __iconData as Mail } from 'lucide-react-native/icons/mail';
import { __iconData as Mails } from 'lucide-react-native/icons/mails';
import { __iconData as Map } from 'lucide-react-native/icons/map';
import { __iconData as MapPin } from 'lucide-react-native/icons/map-pin';
import { __iconData as MessageCircle } from 'lucide-react-native/icons/message-circle';
import { __iconData as MessageSquare } from 'lucide-react-native/icons/message-square';
import { __iconData as MessageSquareText } from 'lucide-react-native/icons/message-square-text';
import { __iconData as Mic } from 'lucide-react-native/icons/mic';
import { __iconData as MicOff } from 'lucide-react-native/icons/mic-off';
import { __iconData as Minus } from 'lucide-react-native/icons/minus';
import { __iconData as Navigation } from 'lucide-react-native/icons/navigation';
import { __iconData as Paperclip } from 'lucide-react-native/icons/paperclip';
import { __iconData as Pause } from 'lucide-react-native/icons/pause';
import { __iconData as Pen } from 'lucide-react-native/icons/pen';
import { __iconData as Pencil } from 'lucide-react-native/icons/pencil';
import { __iconData as Phone } from 'lucide-react-native/icons/phone';
import { __iconData as PhoneCall } from 'lucide-react-native/icons/phone-call';
import { __iconData as Pin } from 'lucide-react-native/icons/pin';
import { __iconData as Play } from 'lucide-react-native/icons/play';
import { __iconData as Plus } from 'lucide-react-native/icons/plus';
import { __iconData as Quote } from 'lucide-react-native/icons/quote';
import { __iconData as RefreshCw } from 'lucide-react-native/icons/refresh-cw';
import { __iconData as RussianRuble } from 'lucide-react-native/icons/russian-ruble';
import { __iconData as Search } from 'lucide-react-native/icons/search';
import { __iconData as Settings } from 'lucide-react-native/icons/settings';
import { __iconData as Share } from 'lucide-react-native/icons/share';
import { __iconData as ShieldCheck } from 'lucide-react-native/icons/shield-check';
import { __iconData as SlidersHorizontal } from 'lucide-react-native/icons/sliders-horizontal';
import { __iconData as SquareArrowUpRightExit } from 'lucide-react-native/icons/square-arrow-up-right-exit';
import { __iconData as Star } from 'lucide-react-native/icons/star';
import { __iconData as ThumbsUp } from 'lucide-react-native/icons/thumbs-up';
import { __iconData as Trash } from 'lucide-react-native/icons/trash';
import { __iconData as TriangleExclamationPoint } from 'lucide-react-native/icons/triangle-exclamation-point';
import { __iconData as UserRound } from 'lucide-react-native/icons/user-round';
import { __iconData as UserRoundCheck } from 'lucide-react-native/icons/user-round-check';
import { __iconData as UserRoundX } from 'lucide-react-native/icons/user-round-x';
import { __iconData as X } from 'lucide-react-native/icons/x';
import { __iconData as Zap } from 'lucide-react-native/icons/zap';
import {
  AmberStar,
  Apple,
  FlagRus,
  Google,
  Metro,
  Vk,
  ClosedEyeFilled,
  ClosedLock,
  CrossInDisc,
  ErrorInDisc,
  HelpWithDot,
  PersonFilled,
  RateStar,
  Ring,
  SproutInDisc,
  UnverifiedSeal,
  VerifiedSeal,
  WrittenPage,
} from './drawings';
import { icon } from './icon';

// All of the kit's icons, by name. Import them from here (`../icons`) inside the kit, and from `@libs/uikit-rn`
// elsewhere. Each drawing is a named import used inside a function, so Metro only loads it when the icon is first
// drawn. A default import would load immediately.

export const Icon16ArrowLeft = icon(16, () => ArrowLeft);
export const Icon16ArrowRight = icon(16, () => ArrowRight);
export const Icon16Bell = icon(16, () => Bell);
export const Icon16Bookmark = icon(16, () => Bookmark);
export const Icon16Camera = icon(16, () => Camera);
export const Icon16Check = icon(16, () => Check);
export const Icon16CheckCircle = icon(16, () => CircleCheck);
export const Icon16ChevronDown = icon(16, () => ChevronDown);
export const Icon16ChevronLeft = icon(16, () => ChevronLeft);
export const Icon16ChevronRight = icon(16, () => ChevronRight);
export const Icon16ChevronUp = icon(16, () => ChevronUp);
export const Icon16Clip = icon(16, () => Paperclip);
export const Icon16Close = icon(16, () => X);
export const Icon16Comment = icon(16, () => MessageSquareText);
export const Icon16Dote = icon(16, () => Dot);
export const Icon16DoubleCheck = icon(16, () => CheckCheck);
export const Icon16Edit = icon(16, () => Pencil);
export const Icon16Error = icon(16, () => CircleExclamationPoint);
export const Icon16ExaminationNo = icon(16, () => UnverifiedSeal, { color: 'g400' });
export const Icon16ExaminationYes = icon(16, () => VerifiedSeal, { color: 'success500' });
export const Icon16EyeClosed = icon(16, () => EyeClosed);
export const Icon16EyeOpen = icon(16, () => Eye);
export const Icon16FeedbackStar = icon(16, () => Star, { filled: true });
export const Icon16FiClock = icon(16, () => Clock);
export const Icon16FiMap = icon(16, () => Map);
export const Icon16FiXCircle = icon(16, () => CircleX);
export const Icon16FiZap = icon(16, () => Zap);
export const Icon16FilledStar = icon(16, () => Star, { filled: true });
export const Icon16Filter = icon(16, () => Funnel);
export const Icon16Filter3 = icon(16, () => SlidersHorizontal);
export const Icon16FilterSort = icon(16, () => ListFilter);
export const Icon16Home = icon(16, () => House);
export const Icon16List = icon(16, () => List);
export const Icon16MessageCircle = icon(16, () => MessageCircle);
export const Icon16Metro = icon(16, () => Metro);
export const Icon16Minus = icon(16, () => Minus);
export const Icon16OpenOrder = icon(16, () => SquareArrowUpRightExit);
export const Icon16PenFilled = icon(16, () => Pencil, { filled: true });
export const Icon16Person = icon(16, () => PersonFilled);
export const Icon16Pin = icon(16, () => MapPin);
export const Icon16PinChat = icon(16, () => Pin);
export const Icon16Plus = icon(16, () => Plus);
export const Icon16PlusCircle = icon(16, () => CirclePlus);
export const Icon16ProfileCircle = icon(16, () => CircleUserRound);
export const Icon16Search = icon(16, () => Search);
export const Icon16Settings = icon(16, () => Settings);
export const Icon16Sorting = icon(16, () => ArrowDownUp);
export const Icon16Star = icon(16, () => Star, { filled: true });
export const Icon16TalkUp = icon(16, () => ThumbsUp);
export const Icon16ThumbsUp = icon(16, () => ThumbsUp);
export const Icon16Trash = icon(16, () => Trash);
export const Icon16Warning = icon(16, () => TriangleExclamationPoint);

export const Icon24Apple = icon(24, () => Apple);
export const Icon24ArrowDown = icon(24, () => ArrowDown);
export const Icon24ArrowLeft = icon(24, () => ArrowLeft);
export const Icon24ArrowRight = icon(24, () => ArrowRight);
export const Icon24ArrowUp = icon(24, () => ArrowUp);
export const Icon24Bell = icon(24, () => Bell);
export const Icon24Bookmark = icon(24, () => Bookmark);
export const Icon24Calendar = icon(24, () => Calendar);
export const Icon24Camera = icon(24, () => Camera);
export const Icon24Check = icon(24, () => Check);
export const Icon24ChevronDown = icon(24, () => ChevronDown);
export const Icon24ChevronLeft = icon(24, () => ChevronLeft);
export const Icon24ChevronRight = icon(24, () => ChevronRight);
export const Icon24ChevronUp = icon(24, () => ChevronUp);
export const Icon24Clip = icon(24, () => Paperclip);
export const Icon24Close = icon(24, () => X);
export const Icon24CloseCircle = icon(24, () => CircleX);
export const Icon24Copy = icon(24, () => Copy);
export const Icon24Dote = icon(24, () => Dot);
export const Icon24DotsMenu = icon(24, () => Ellipsis);
export const Icon24DotsMenu2 = icon(24, () => EllipsisVertical);
export const Icon24DoubleCheck = icon(24, () => CheckCheck);
export const Icon24DraftFilled = icon(24, () => WrittenPage);
export const Icon24Edit = icon(24, () => Pencil);
export const Icon24Error = icon(24, () => CircleExclamationPoint);
export const Icon24ErrorFilled = icon(24, () => ErrorInDisc);
export const Icon24ExaminationNo = icon(24, () => UnverifiedSeal, { color: 'g400' });
export const Icon24ExaminationYes = icon(24, () => VerifiedSeal, { color: 'success500' });
export const Icon24EyeClosed = icon(24, () => EyeClosed);
export const Icon24EyeClosedFilled = icon(24, () => ClosedEyeFilled);
export const Icon24EyeOff = icon(24, () => EyeOff);
export const Icon24EyeOpen = icon(24, () => Eye);
export const Icon24FeedbackStar = icon(24, () => Star, { filled: true });
export const Icon24FiClock = icon(24, () => Clock);
export const Icon24FiEducational = icon(24, () => GraduationCap);
export const Icon24FiFileFilled = icon(24, () => WrittenPage);
export const Icon24FiFileText = icon(24, () => FileText);
export const Icon24FiFolder = icon(24, () => Folder);
export const Icon24FiLink = icon(24, () => Link);
export const Icon24FiMap = icon(24, () => Map);
export const Icon24FiNavigation = icon(24, () => Navigation);
export const Icon24FiOrderContextMenuReport = icon(24, () => Flag);
export const Icon24FiPhone = icon(24, () => Phone);
export const Icon24FiProfile = icon(24, () => UserRound);
export const Icon24FiShield = icon(24, () => ShieldCheck);
export const Icon24FiStar = icon(24, () => Star);
export const Icon24FiUserCheck = icon(24, () => UserRoundCheck);
export const Icon24FiUserX = icon(24, () => UserRoundX);
export const Icon24FiXCircle = icon(24, () => CircleX);
export const Icon24FiXCircleFilled = icon(24, () => CrossInDisc);
export const Icon24FiZap = icon(24, () => Zap);
export const Icon24Filter = icon(24, () => Funnel);
export const Icon24FlagRus = icon(24, () => FlagRus);
export const Icon24Gallery = icon(24, () => Image);
export const Icon24Google = icon(24, () => Google);
export const Icon24Heart = icon(24, () => Heart);
export const Icon24Help = icon(24, () => CircleQuestionMark);
export const Icon24Home = icon(24, () => House);
export const Icon24Laptop = icon(24, () => Laptop);
export const Icon24List = icon(24, () => List);
export const Icon24Loader = icon(24, () => Ring);
export const Icon24LockFilled = icon(24, () => ClosedLock);
export const Icon24Logout = icon(24, () => LogOut);
export const Icon24Mail = icon(24, () => Mail);
export const Icon24Mails = icon(24, () => Mails);
export const Icon24MessageBubble = icon(24, () => MessageSquare);
export const Icon24MessageCircle = icon(24, () => MessageCircle);
export const Icon24Metro = icon(24, () => Metro);
export const Icon24Mic = icon(24, () => Mic);
export const Icon24MicOff = icon(24, () => MicOff);
export const Icon24Minus = icon(24, () => Minus);
export const Icon24Navigation = icon(24, () => Navigation);
export const Icon24Pause = icon(24, () => Pause);
export const Icon24PauseFilled = icon(24, () => Pause, { filled: true });
export const Icon24Pen = icon(24, () => Pen);
export const Icon24PersonRoundedFilled = icon(24, () => PersonFilled);
export const Icon24Phone = icon(24, () => Phone);
export const Icon24PhoneCall = icon(24, () => PhoneCall);
export const Icon24PhoneFilled = icon(24, () => Phone, { filled: true });
export const Icon24Pin = icon(24, () => MapPin);
export const Icon24PinChat = icon(24, () => Pin);
export const Icon24Play = icon(24, () => Play);
export const Icon24PlayFilled = icon(24, () => Play, { filled: true });
export const Icon24Plus = icon(24, () => Plus);
export const Icon24PlusCircle = icon(24, () => CirclePlus);
export const Icon24ProfileCircle = icon(24, () => CircleUserRound);
export const Icon24Quote = icon(24, () => Quote);
export const Icon24Refresh = icon(24, () => RefreshCw);
export const Icon24Review = icon(24, () => MessageSquareText);
export const Icon24Ruble = icon(24, () => RussianRuble);
export const Icon24Search = icon(24, () => Search);
export const Icon24SelectedVelto = icon(24, () => SproutInDisc);
export const Icon24Send = icon(24, () => ArrowUp);
export const Icon24Settings = icon(24, () => Settings);
export const Icon24Share = icon(24, () => Share);
export const Icon24SupportNotification = icon(24, () => HelpWithDot);
export const Icon24TalkUp = icon(24, () => ThumbsUp);
export const Icon24Trash = icon(24, () => Trash);
export const Icon24Vk = icon(24, () => Vk);
export const Icon24Warning = icon(24, () => TriangleExclamationPoint);
export const Icon24Work = icon(24, () => Briefcase);

export const Icon48AdditionalRateStarBottom = icon(48, () => AmberStar);
export const Icon48AdditionalRateStarTop = icon(48, () => AmberStar);
export const Icon48RateStar = icon(48, () => RateStar);
