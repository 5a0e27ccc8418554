import { app } from '../../../core/base/app';
import { StringUtil } from '../../../core/base/text/StringUtil';
