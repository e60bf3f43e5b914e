import { ClickFindFrame } from "../scripts/frames/find/ClickFindFrame";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { say, wait } from "../scripts/frames/shared/cues";

/** Two pictures that differ: when all has been found, somebody in them has the last word. */
abstract class PairLevel extends ClickFindFrame {
	protected readonly closing = [wait(1.2), say(1)];
}

export class Level5012 extends PairLevel {}

export class Level5017 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5011 extends PairLevel {}

export class Level5013 extends PairLevel {}

export class Level5014 extends PairLevel {}

export class Level5015 extends PairLevel {}

export class Level5016 extends PairLevel {}

export class Level5027 extends PairLevel {
	readonly props = { icons: "props/5027_" };
}

export class Level5028 extends PairLevel {
	readonly props = { icons: "props/5028_" };
}

export class Level5029 extends PairLevel {
	readonly props = { icons: "props/5029_" };
}

export class Level5031 extends PairLevel {
	readonly props = { icons: "props/5031_" };
}

export class Level5033 extends PairLevel {
	readonly props = { icons: "props/5033_" };
}

export class Level5034 extends PairLevel {}

export class Level5035 extends PairLevel {}

export class Level5036 extends PairLevel {}

export class Level5037 extends PairLevel {}

export class Level5038 extends PairLevel {}

export class Level5039 extends PairLevel {}

export class Level5042 extends PairLevel {}

export class Level5043 extends PairLevel {}

export class Level5044 extends PairLevel {}

export class Level5018 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5019 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5020 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5021 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5022 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5023 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5024 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5025 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5030 extends ClickSceneFrame {
	readonly props = { icons: "props/5030_" };
}

export class Level5032 extends ClickSceneFrame {
	readonly props = { icons: "props/" };
}

export class Level5041 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}

export class Level5045 extends ClickSceneFrame {
	readonly props = { icons: "props/" };
}

export class Level5046 extends ClickSceneFrame {
	readonly props = { icons: "props/" };
}

export class Level5047 extends ClickSceneFrame {
	readonly props = { icons: "props/" };
}

export class Level5048 extends ClickSceneFrame {
	readonly props = { icons: "props/" };
}

export class Level5050 extends ClickSceneFrame {
	readonly props = { icons: "props/" };
}

export class Level5052 extends ClickSceneFrame {
	readonly props = { icons: "props/" };
}
