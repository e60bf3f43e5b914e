import {
	hear,
	hide,
	inTheDark,
	loop,
	moveBy,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	sound,
	start,
	together,
	wait,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** The question that neither words nor the door answer. */
const DOOR = 6;

/** A woman calls for help at the door by night, and a man in black tells her what to say. Whoever lets them in is lost. */
export class Level8011 extends ReplyButtonFrame {
	protected override speakers = talkers("role2", "shiyou", "nvSpine", "heiyiren");
	protected override replies = { reports: "tapped" } as const;
	jsonArr = [...questions(7, "21321"), { qes: [DOOR, 34], opt: [], ans: [] }];
	protected override intro = [say(28)];
	protected override before = [
		run(() => this.hideAllduihua()),
		this.here({ [DOOR]: [] }, [hear(1001), start("men", "qiaomen", "idle")]),
	];
	/** Caught out, he says something himself. */
	protected override right = [
		now(() => {
			const does = this.figure("heiyiren")?.has(`answers${this.count}`) ? `answers${this.count}` : "8011_42";
			return [start("nvSpine", "8011_42", "idle"), loop("heiyiren", does), say(50 + this.count)];
		}),
		loop("heiyiren", "idle"),
	];
	protected override asked = [this.here({ [DOOR]: [show("kaimen", "bukaimen")] })];
	/** Her flatmate has slept through it all, and knows whom to call. */
	protected override found = {
		shouji_2: {
			question: DOOR,
			isSkip: true,
			from: "tip",
			scene: [
				hide("kaimen", "bukaimen", "shouji_2"),
				say(35),
				once("shiyou", "idle2"),
				loop("shiyou", "idle2"),
				say(32),
				sound("8011_siren"),
				inTheDark(
					hide("men"),
					show("dakaimen", "4064_14"),
					moveTo("role2", 0, { x: -150 }),
					moveTo("nvSpine", 0, { x: 205 }),
					loop("nvSpine", "caught"),
					loop("heiyiren", "caught"),
				),
				say(31),
			],
		},
	};
	protected override closing = [say(33), loop("role2", "happy")];
	/** There is no lock that keeps him out. */
	protected override wrong = [this.isInside, say(41)];
	/** One sees only his eyes. */
	protected override loss = [run(() => this.hideAllduihua()), show("dark"), sound("8011_scream"), wait(1.5)];

	/** The panel shows no count. */
	protected override initData(): void {
		super.initData();
		this.total = 0;
	}

	private get isInside() {
		return together(
			[hide("kaimen", "bukaimen", "shouji_2")],
			[show("heiyiren"), moveTo("heiyiren", 0, { x: -190 })],
			[loop("heiyiren", "looms")],
		);
	}

	/** Both ways lose. */
	decide6(_event: unknown, opens: string): void {
		if (opens)
			this.fail(hide("men", "nvSpine", "heiyiren"), show("dakaimen"), say(29), this.isInside, say(30));
		else this.fail(...this.wrong);
	}

	private get wantsPhone(): boolean {
		return this.count === DOOR && this.isClick && !this.isDecided;
	}

	/** The telephone is pulled up out of the pocket. */
	pullOut(): void {
		if (!this.wantsPhone) this.sticks();
		else if (this.thing("tip")?.active) this.perform([hide("tip"), show("shouji_2"), sound("yes")]);
	}

	/**
	 * It comes out of the pocket only upwards, and only when words don't help any more: touched otherwise it slides up and back, which
	 * shows the way.
	 */
	sticks(): void {
		if (!this.thing("tip")?.active) return;
		this.perform([moveBy("tip", 0.25, { y: 46 }), wait(0.15), moveBy("tip", 0.15, { y: -46 })]);
		this.remarks("kouDaiRect", this.wantsPhone ? 37 : 38);
	}

	/** Her flatmate talks in her sleep when she is touched. */
	mumble(): void {
		this.remarks("shiyou", 36);
	}

	private remarks(about: string, line: number): void {
		if (!this.speaker.isTalking) this.refuser.refuse(this.thing(about), { reason: "none", lines: [line] });
	}
}
