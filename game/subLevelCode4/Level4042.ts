import { AudioSource } from "../../engine";
import { type Cues, hide, loop, meanwhile, moveBy, run, say, show, wait } from "../scripts/frames/cues";
import { itemTable } from "../scripts/frames/itemTable";
import { StepTableFrame } from "../scripts/frames/StepTableFrame";
import type { TouchLike } from "../scripts/toolkit/touchLike";

/** How far the woman goes to change. */
const OUTSIDE = 782.582;

/** How the woman stands there: plain, whitened, in black, both; the same after she has changed; then all with the deed. */
export const WOMAN_4042 = [
	["idle", "idle4042_11", "idle4042_10_1", "idle4042_10_2"],
	["idle4042_9_1", "idle4042_9_2", "idle4042_9_4", "idle4042_9_3"],
	["idle4042_4_1", "idle4042_4_2", "idle4042_4_4", "idle4042_4_3"],
	["idle4042_9_5", "idle4042_9_6", "idle4042_9_8", "idle4042_9_7"],
];

/** How the man stands there: plain, with the key, with the necklace, with both; then the same in the guard's clothes. */
export const MAN_4042 = [
	["idle", "idle4042_5", "idle4042_6_1", "idle4042_6_2"],
	["idle4042_8_1", "idle4042_8_3", "idle4042_8_2", "idle4042_8_4"],
];

/** A row of a look table: one bit for each flag, the last one counts 1. */
const bits = (...flags: boolean[]) => flags.reduce((sum, flag) => sum * 2 + Number(flag), 0);

/** Two people dress up and bring gifts to get past a bodyguard. */
export class Level4042 extends StepTableFrame {
	protected total = 10;
	ismiaotiao = false;
	isheisi = false;
	isbai = false;
	isfangchanzheng = false;
	ischeyaoshi = false;
	isxiangquan = false;
	isbaoanyifu = false;

	/** The woman runs out and comes back in other clothes. */
	private readonly changesOutside: Cues = [
		run(() => {
			this.ismiaotiao = true;
			this.showMask();
		}),
		moveBy("nv1", 0.5, { x: OUTSIDE }),
		run(() => this.callNv()),
		moveBy("nv1", 0.5, { x: -OUTSIDE }),
		run(() => this.hideMask()),
	];

	config = itemTable("", {
		"2jintiao": { speakId: 2, before: [hide("2jintiao"), show("jintiao1")] },
		"11renshendai": { speakId: 3, before: [hide("11renshendai"), show("3renshendai", "Darg/11renshen")] },
		deed: { speakId: 4, before: [show("4fangchangzheng")] },
		carKey: { speakId: 5, before: [this.change("ischeyaoshi", () => this.callNan())] },
		chain: { speakId: 6, before: [this.change("isxiangquan", () => this.callNan())] },
		qian: { speakId: 7, before: [show("7left")] },
		"7left": { speakId: 8, before: [run(() => this.callNan())] },
		"11renshen": { speakId: 9, before: this.changesOutside },
		hat: { speakId: 10, before: [this.change("isheisi", () => this.callNv())] },
		soap: { speakId: 11, before: [this.change("isbai", () => this.callNv())] },
	});

	protected intro = [wait(1.2), run(() => this.node.get(AudioSource)?.stop()), say(1)];
	protected closing = [
		wait(3),
		loop("nv1", "idle4042_16"),
		hide("nan1", "door"),
		show("nan2"),
		loop("nan2", "idle"),
		meanwhile(say(12)),
		wait(3),
	];

	/** Somebody has got something that shows from now on. */
	private change(flag: "ischeyaoshi" | "isxiangquan" | "isheisi" | "isbai", call: () => void) {
		return run(() => {
			this[flag] = true;
			call();
		});
	}

	/** Chooses the woman's look; while the deed is held over her she has it already. */
	callNv(deed = this.isfangchanzheng): void {
		const look = WOMAN_4042[bits(deed, this.ismiaotiao)][bits(this.isheisi, this.isbai)];
		this.playSpine(this.figure("nv1"), look, true);
	}

	callNan(): void {
		const look = MAN_4042[bits(this.isbaoanyifu)][bits(this.isxiangquan, this.ischeyaoshi)];
		this.playSpine(this.figure("nan1"), look, true);
	}

	private callBaobiao(look: string): void {
		this.playSpine(this.figure("baobiao"), look, true);
	}

	// ---- what the items report: picked up ("0") or let go, and taken by somebody

	fczClick(event: TouchLike, data: string): void {
		this.callNv(this.showHeld(event, data) || this.isfangchanzheng);
	}

	fczEnd(): void {
		this.isfangchanzheng = true;
		this.callNv();
	}

	qianClick(event: TouchLike, data: string): void {
		this.callBaobiao(this.showHeld(event, data) ? "idle4042_7_2" : "idle4042_7_1");
	}

	qianEnd(): void {
		this.callBaobiao("idle4042_7_2");
	}

	baobiaoyifuClick(event: TouchLike, data: string): void {
		this.callBaobiao(this.showHeld(event, data) ? "idle4042_8" : "idle4042_7_2");
	}

	baobiaoyifuEnd(): void {
		this.callBaobiao("idle4042_8");
		this.isbaoanyifu = true;
	}

	renshen2ifuClick(event: TouchLike, data: string): void {
		this.showHeld(event, data);
	}

	renshen2ifuEnd(): void {
		this.show("Darg/11renshen", false);
	}
}
