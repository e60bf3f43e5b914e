import { Label, type Node } from "../../engine";
import { FindCollectFrame } from "../scripts/frames/find/FindCollectFrame";
import type { Lines } from "../scripts/frames/shared/lines";
import { Speaker } from "../scripts/frames/shared/Speaker";

/** Find-and-collect levels in which somebody speaks, in a bubble beneath "talk" or in a subtitle. */
export abstract class TalkingCollectFrame extends FindCollectFrame {
	protected speaker!: Speaker;

	override onLoad(): void {
		super.onLoad();
		this.speaker = new Speaker(this, {
			of: (role) => this.nodeDict.get("talk")?.child(role),
			label: "word",
		});
		this.speaker.load(() => {});
	}

	/** Says a line; a line that cannot be shown or heard still reports its end. */
	showSpeak(id: number, done?: () => void, hideAfter = true): void {
		this.hideAllduihua();
		this.speaker.say(id, () => {
			if (hideAfter) this.hideAllduihua();
			done?.();
		});
	}

	protected override say(...lines: Lines): void {
		this.speaker.inTurn(lines, (id, ended) => this.showSpeak(id, ended));
	}

	/** Hides every bubble and the subtitle. */
	hideAllduihua(): void {
		for (const bubble of this.nodeDict.get("talk")?.children ?? []) bubble.active = false;
		this.layerScript?.hideZiMuLabel();
	}
}

/** Puts a text on the label "word" of a bubble or card. */
export function write(holder: Node, text: string): void {
	const label = holder.child("word")?.get(Label);
	if (label) label.text = text;
}
