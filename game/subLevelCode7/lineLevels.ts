import { LINE_COLORS } from "../scripts/frames/find/LineColumnsFrame";
import { LineMatchFrame } from "../scripts/frames/find/LineMatchFrame";

export class Level7001 extends LineMatchFrame {}
export class Level7002 extends LineMatchFrame {}
export class Level7003 extends LineMatchFrame {}
export class Level7004 extends LineMatchFrame {}
export class Level7005 extends LineMatchFrame {}
export class Level7006 extends LineMatchFrame {}
export class Level7007 extends LineMatchFrame {}
export class Level7008 extends LineMatchFrame {}

/** Eleven pairs want a colour more. */
export class Level7009 extends LineMatchFrame {
	override gameColorArr = [...LINE_COLORS, 0xeaaaaa];
}

export class Level7010 extends LineMatchFrame {}
export class Level7011 extends LineMatchFrame {}
export class Level7012 extends LineMatchFrame {}
