import { ClickFindFrame } from "../scripts/frames/find/ClickFindFrame";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { say, wait } from "../scripts/frames/shared/cues";

/** When all has been found, somebody in the picture has the last word. */
export const lastWord = [wait(1.2), say(1)];

/** Two pictures that differ. */
abstract class PairLevel extends ClickFindFrame {
	protected override readonly closing = lastWord;
}

/** One picture with things that don't belong there. */
abstract class SceneLevel extends ClickSceneFrame {
	protected override readonly closing = lastWord;
}

export class Level5012 extends PairLevel {}

export class Level5017 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5011 extends PairLevel {}

export class Level5013 extends PairLevel {}

export class Level5014 extends PairLevel {}

export class Level5015 extends PairLevel {}

export class Level5016 extends PairLevel {}

export class Level5027 extends PairLevel {
	override readonly props = { icons: "props/5027_" };
}

export class Level5028 extends PairLevel {
	override readonly props = { icons: "props/5028_" };
}

export class Level5029 extends PairLevel {
	override readonly props = { icons: "props/5029_" };
}

export class Level5031 extends PairLevel {
	override readonly props = { icons: "props/5031_" };
}

export class Level5033 extends PairLevel {
	override readonly props = { icons: "props/5033_" };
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

export class Level5018 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5019 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5020 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5021 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5022 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5023 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5024 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5025 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5030 extends SceneLevel {
	override readonly props = { icons: "props/5030_" };
}

export class Level5032 extends SceneLevel {
	override readonly props = { icons: "props/" };
}

export class Level5041 extends SceneLevel {
	override readonly props = { icons: "props/props_" };
}

export class Level5045 extends SceneLevel {
	override readonly props = { icons: "props/" };
}

export class Level5046 extends SceneLevel {
	override readonly props = { icons: "props/" };
}

export class Level5047 extends SceneLevel {
	override readonly props = { icons: "props/" };
}

export class Level5048 extends SceneLevel {
	override readonly props = { icons: "props/" };
}

export class Level5050 extends SceneLevel {
	override readonly props = { icons: "props/" };
}

export class Level5052 extends SceneLevel {
	override readonly props = { icons: "props/" };
}
