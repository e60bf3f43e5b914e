import { AudioSource, tween } from "../../engine";
import { type StepTableEntry, StepTableFrame } from "../scripts/frames/StepTableFrame";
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
	jsonArr: StepTableEntry[] = Array.from({ length: 10 }, (_, id) => ({
		id,
		speak: [id + 2],
		answer: id + 1,
		lose: false,
	}));
	ismiaotiao = false;
	isheisi = false;
	isbai = false;
	isfangchanzheng = false;
	ischeyaoshi = false;
	isxiangquan = false;
	isbaoanyifu = false;

	protected opening(): void {
		this.after(1.2, () => {
			this.node.get(AudioSource)?.stop();
			super.opening();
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

	/** What each move changes, besides its line. */
	private readonly moves: Readonly<Record<number, () => void>> = {
		0: () => this.swap("2jintiao", "jintiao1"),
		1: () => {
			this.swap("11renshendai", "3renshendai");
			this.show("Darg/11renshen");
		},
		2: () => this.show("4fangchangzheng"),
		3: () => {
			this.ischeyaoshi = true;
			this.callNan();
		},
		4: () => {
			this.isxiangquan = true;
			this.callNan();
		},
		5: () => this.show("7left"),
		6: () => this.callNan(),
		7: () => this.changeOutside(),
		8: () => {
			this.isheisi = true;
			this.callNv();
		},
		9: () => {
			this.isbai = true;
			this.callNv();
		},
	};

	protected logic({ id, speak }: StepTableEntry): void {
		if (id !== 7) this.say(speak[0]);
		this.moves[id]();
	}

	/** The woman runs out and comes back in other clothes. */
	private changeOutside(): void {
		this.ismiaotiao = true;
		this.showMask();
		const woman = this.thing("nv1");
		if (!woman) return;
		tween(woman)
			.by(0.5, { x: OUTSIDE })
			.call(() => this.callNv())
			.by(0.5, { x: -OUTSIDE })
			.call(() => {
				this.say(9);
				this.hideMask();
			})
			.start();
	}

	checkWin(): void {
		if (this.isDecided || !this.allRight()) return;
		this.win(6);
		this.after(3, () => {
			this.playSpine(this.figure("nv1"), "idle4042_16", true);
			this.swap("nan1", "nan2");
			this.show("door", false);
			this.playSpine(this.figure("nan2"), "idle", true);
			this.say(12);
		});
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
