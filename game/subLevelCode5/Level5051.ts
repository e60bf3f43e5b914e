import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { hide, loop, show } from "../scripts/frames/shared/cues";
import { lastWord } from "./clickFindLevels";

/** A husband plays the ox of the house. Behind the ox's head he plays with his telephone: the find unmasks him. */
export class Level5051 extends ClickSceneFrame {
	override readonly props = { icons: "props/" };
	protected override readonly closing = lastWord;
	protected override readonly finds = { 手机: [hide("niutou"), show("lifted"), loop("nan", "caught")] };
}
