import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cue,
	type Cues,
	closeView,
	hear,
	hide,
	loop,
	moveTo,
	openView,
	playCues,
	run,
	say,
	show,
	unseen,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** From one hiding place to the next. */
export const PAGE = 900;
const AWAY = 800;

/** A zombie walks through the school. Five pupils hide, each by what he does best. */
export class Level4120 extends SelectPanelFrame {
	protected override total = 5;
	protected override select = { strip: "bg", page: { x: -PAGE }, loops: true, keepsWords: true };
	protected override intro = [
		...this.walks(-200),
		say(1),
		hide("crowd"),
		hear(1002),
		wait(0.6),
		say(25),
		...this.leaves(),
		show("ren1", "page1/jian_li"),
	];
	json = [
		this.hides(1, 4, [3, 4, 5]),
		this.hides(2, 7, [7, 8, 9]),
		this.hides(3, 12, [11, 12, 13]),
		this.hides(4, 15, [15, 16, 17]),
		this.hides(5, 21, [19, 20, 21]),
	];
	private hasRead = () => {};
	protected override closing = [
		unseen(show("win")),
		say(24),
		loop("win/fans/xiao_pang", "runs"),
		say(26, 27),
	];
	protected override loss = [
		...this.walks(-170),
		say(22),
		loop("sangshi", "4120_22"),
		hear(1001),
		run(() => this.perform([wear(`ren${this.turn}`, "bitten")])),
	];

	/** A pupil who needs a disguise; then the zombie comes by. */
	private hides(turn: number, right: number, options: readonly number[]): SelectQuestion {
		return {
			comes: [this.opensFile],
			qes: [40 + turn],
			answer: turn,
			spineName: `ren${turn}`,
			choices: options.map((option) => ({
				icon: `${option}`,
				correct: option === right,
				animation: `4120_${option}`,
				speak: [option],
				before: [hide(`dangan${turn}`)],
			})),
			goes: [...this.walks(-200), loop("sangshi", `finds${turn}`), say(50 + turn), ...this.leaves()],
		};
	}

	private get file(): string {
		return `dangan${this.turn}`;
	}

	/** What the school knows of the pupil is read first. */
	private get opensFile(): Cue {
		return (stage, next) => {
			this.hasRead = next;
			playCues([openView(this.file)], stage, () => this.hideMask());
		};
	}

	/** The file is read once more. */
	clickJianLi(): void {
		this.perform([openView(this.file)]);
	}

	/** The file is closed; after the first time the pupil asks. */
	hidejianli(): void {
		const { hasRead } = this;
		this.hasRead = () => {};
		this.perform([closeView(this.file)], hasRead);
	}

	private walks(x: number): Cues {
		return [loop("sangshi", "idle_zoulu"), moveTo("sangshi", 1, { x }), loop("sangshi", "idle")];
	}

	private leaves(): Cues {
		return [...this.walks(AWAY), moveTo("sangshi", 0, { x: -AWAY })];
	}
}
