import { SceneDragFrame } from "../scripts/frames/move/SceneDragFrame";
import {
	type Cues,
	hide,
	loop,
	meanwhile,
	moveTo,
	say,
	show,
	sound,
	start,
} from "../scripts/frames/shared/cues";
import { drag, onto, pull, type Touchable } from "../scripts/frames/shared/touchables";

/** Ten pranksters hide in a bridal chamber. */
export class Level4061 extends SceneDragFrame {
	protected override total = 10;
	/** What a bare hand has tried already. */
	private readonly shaken = new Set<string>();
	protected override intro = [sound("4061_17"), say(1, 2)];
	protected override closing = [
		hide("chuizi"),
		loop("xinniang", "sleep"),
		say(13),
		loop("xinlang", "gapes"),
		moveTo("xinlang", 0.4, { x: -185 }),
		say(14),
	];

	protected touchables(): readonly Touchable[] {
		return [
			// He stands before the small door.
			this.awaits("role4Rect", "role4", 15, 18),
			pull("chuangXiaRect", () => this.find(1, "chuangXiaRect", "role2")),
			pull("beiZiRect", () => this.lookUnderQuilt()),
			pull(
				"role",
				() => this.lookUnderQuilt(),
				(hand) => hand.isShown("beiZiRect"),
			),
			drag(
				"qingtie",
				onto("role4Rect", () => this.find(3, "role4Rect", "role4")),
			),
			pull("men", () => this.openDoor()),
			pull(
				"xiYiJiRect",
				() => this.find(4, "xiYiJiRect", "role5"),
				(hand) => !hand.isShown("men"),
			),
			pull("zuoXiRect", () => this.find(5, "zuoXiRect", "role6", "role6_bd")),
			pull("tongFengRect", () => this.find(6, "tongFengRect", "role7", "role7_bd")),
			drag("chuizi", this.strikes(7, "zhaoPianRect", "role8"), this.strikes(10, "lieFengRect", "role11")),
			pull("lian", () => this.find(8, "lian", "role9", "lian2")),
			pull("dengRect", () => this.pullLamp()),
			this.awaits("zhaoPianRect", "zhaopian", 16),
			this.awaits("lieFengRect", "liefeng", 17),
		];
	}

	/** A bare hand only shakes what wants the hammer or the invitation, and somebody says why. */
	private awaits(name: string, shown: string, first: number, then = first): Touchable {
		return {
			name,
			endings: [],
			missed: () => {
				const line = this.shaken.has(name) ? then : first;
				this.shaken.add(name);
				this.refuser.refuse(this.thing(shown), { reason: "none", lines: [line] });
			},
		};
	}

	/** A prankster comes out, leaves something behind, is told off, and fades away. */
	private find(row: number, area: string, role: string, ...left: string[]): void {
		this.rightAct(row, sound("yes"), hide(area), ...this.visit(row, role, ...left));
	}

	private visit(row: number, role: string, ...left: string[]): Cues {
		return [show(...left, role), say(row + 2), meanwhile(moveTo(role, 0.3, { opacity: 0 }), hide(role))];
	}

	private openDoor(): void {
		this.perform([hide("men"), sound("yes")]);
	}

	/** He alone stays where he is. */
	private lookUnderQuilt(): void {
		this.rightAct(2, sound("yes"), hide("beiZiRect"), start("role", "4061_3", "idle_4061_3"), say(4));
	}

	private pullLamp(): void {
		this.rightAct(
			9,
			sound("yes"),
			hide("dengRect"),
			start("deng", "4061_10"),
			say(11),
			loop("deng", "hangs"),
		);
	}

	/** The hammer opens a hiding place, and comes back for the other one. Until it has, the player may go on elsewhere. */
	private strikes(row: number, area: string, role: string) {
		const blow = [hide(area), sound("4028_11"), ...this.atWork("chuizi", "chuiziSpine", "animation", area)];
		const visit = this.visit(row, role, `${role}_bd`);
		return onto(area, () => {
			if (this.isLastAnswer(row)) this.rightAct(row, ...blow, ...visit);
			else this.perform(blow, () => this.rightAct(row, ...visit));
		});
	}
}
