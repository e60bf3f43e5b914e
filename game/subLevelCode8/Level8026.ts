import { dress, say, show, wait } from "../scripts/frames/shared/cues";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** She has eight questions, and he had better have the right answers. */
export class Level8026 extends ReplyButtonFrame {
	protected replies = { openScene: false };
	protected speakers = { nv: ["idie2", "idie"], nan: ["idle2", "idle"] } as const;
	jsonArr = questions(9, "21311322");
	protected intro = [say(35)];
	protected closing = [show("wan"), say(34), wait(1.2)];
	protected loss = [show("wenzi"), dress("nv", "angry"), say(33), wait(1.2)];
	protected revive = [];
}
