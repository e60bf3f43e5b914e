import { ClickFindFrame } from "../scripts/frames/ClickFindFrame";
import { ClickSceneFrame } from "../scripts/frames/ClickSceneFrame";

export class Level5012 extends ClickFindFrame {}

export class Level5017 extends ClickSceneFrame {
	readonly props = { icons: "props/props_" };
}
