import { Level4152 } from "../../game/subLevelCode4/Level4152";
import { adore, cheer, eat, headphones, hop, posing, run, sleep, still } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, disc, faint, hang, line, markup, oval, picture, shape, stand } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { chair, door, table, wallClock, windowFrame } from "../kit/things";
import { throughWindow } from "../kit/things/throughWindow";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4152, () => {
	const drumstick = icon("poultry-leg", 100);
	const bucket = picture(
		"bucket of chicken",
		170,
		170,
		() =>
			hang(icon("poultry-leg", 100), 56, 52) +
			hang(icon("poultry-leg", 100), 112, 46) +
			shape("M24 66H146L130 166H40z", "#f0464d") +
			[48, 84, 120].map((x) => shape(`M${x - 8} 66h16l-3 100h-10z`, "#ffffff")).join(""),
	);
	/** The lock that hangs from it is open, until somebody has the key. */
	const lockable = (lock: "unlocked" | "locked") =>
		picture(
			`${lock} door`,
			170,
			330,
			() => stand(door({ width: 170, height: 330 }), 85, 330) + hang(icon(lock, 70), 130, 170),
		);
	const FRAME = { width: 210, height: 230 };
	const glass = (pet?: IconName) =>
		pet ? throughWindow(FRAME, [icon(pet, 110), -5, -35]) : windowFrame(FRAME);
	/** It hasn't been laid properly, and somebody knows why. */
	const brick = picture(
		"loose brick",
		120,
		62,
		() =>
			box(0, 0, 120, 62, "#a9573c", 6) +
			box(4, 3, 112, 50, "#d9805c", 5) +
			line("M18 12L34 26L28 40M92 14L80 28", "#a9573c", 4),
	);
	const gap = picture(
		{ name: "gap in the wall", flat: true },
		112,
		56,
		() => box(0, 0, 112, 56, "#3f4a55", 5) + shape("M3 54L16 40H100V4H108V54z", "#a9573c"),
	);
	const laser = picture(
		"laser pointer",
		92,
		92,
		() =>
			line("M16 76L56 36", "#3d4655", 17) +
			line("M20 66L52 34", "#7d8aa0", 4) +
			line("M60 32L84 8", "#ff5a5a", 5) +
			disc(82, 10, 8, "#ff1f2e") +
			disc(36, 52, 5, "#ff5a5a"),
	);
	/** A clock whose hours run backwards. */
	const rewound = picture(
		{ name: "clock that goes back", tells: true, furnishes: true },
		230,
		230,
		() =>
			line("M196 60A98 98 0 1 0 212 128", "#f28a3c", 13) +
			shape("M176 30L212 26L206 76z", "#f28a3c") +
			hang(wallClock({ size: 168, color: "#f0464d", hour: 11 }), 115, 115),
	);
	/** Pinned to the wall, for whoever can draw. */
	const sheet = (drawn?: IconName) =>
		picture(
			`sheet ${drawn}`,
			110,
			130,
			() =>
				box(0, 8, 110, 120, "#fffaf0", 4) +
				(drawn ? hang(icon(drawn, 96), 55, 70) : "") +
				disc(55, 10, 9, "#f0464d"),
		);
	const eagle = picture("drawn eagle", 210, 230, () => markup(glass()) + hang(sheet("eagle"), 105, 112, 1.2));

	return {
		row: {
			configId: 4152,
			levelName: "重生营救",
			title: "炸鸡被抢，她重生到五分钟前！\n按上辈子的顺序来",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4152, {
			place: livingRoom({ only: [], wall: "#cfe3e6", freeCorners: true }),
			things: (acts) => [
				motto("后悔药已售完", "wood"),
				moving("door", lockable("unlocked"), { locked: still({ shows: lockable("locked") }) }).at(-265, -130),
				moving("window", glass("blackbird"), { scares: still({ shows: eagle }) }).at(238, 225),
				// It shows how late it is in her last life, and goes back.
				thing("", rewound).at(0, 380),
				thing("", table({ width: 250, height: 150 })).at(-50, -120),
				thing("chicken", bucket).at(-85, 35).hidden(),
				animal("cat", "cat", { size: 130 }, { chases: hop() }).at(-130, -60),
				thing(
					"spot",
					picture(
						"red dot",
						60,
						30,
						() => faint(0.4, oval(30, 15, 29, 14, "#ff5a5a")) + oval(30, 15, 13, 7, "#ff1f2e"),
					),
				)
					.at(-95, -228)
					.turned(1)
					.hidden(),
				thing("paper", sheet()).at(-180, 345),
				thing("", gap).at(-80, 205),
				thing("brick", brick).at(-80, 205).turned(-5),
				animal(
					"dog",
					"dog",
					{ size: 200, hand: [-0.36, 0] },
					{
						gnaws: eat({ thing: icon("bone", 80) }),
						plays: hop(),
						begs: adore(),
						shares: eat({ thing: drumstick }),
					},
				)
					.at(-260, -365)
					.hidden(),
				thing("chair", chair({ width: 190, height: 270, seat: "#7fb6e8" })).at(302, -165),
				person(
					"sister",
					"girl",
					{ build: "small", clothes: "tunic", top: "yellow", hair: "brown", pose: "sits" },
					{ idle: sleep(), listens: sleep(), begs: adore(), shares: eat({ thing: drumstick }) },
					{ headphones: { hat: headphones() } },
				)
					.at(302, -262)
					.scaled(0.85),
				// In her last life nothing mattered but the chicken.
				thing("last life", livingRoom({ only: ["window"], plain: true, wall: "#ffe3b0" })).hidden(),
				nearer(
					person(
						"nz",
						"woman",
						{ hair: "#8a4f30", clothes: "sporty", top: "red", bottom: "navy", shoes: "none" },
						{
							...acts("nz"),
							idle: posing({ handL: [150, 110], handR: [70, 16], lean: 5, head: 6 }, { looks: "left" }),
							shocked: posing(
								{
									handL: [92, 236],
									handR: [60, 262],
									tilt: 42,
									up: 120,
									x: 50,
									size: 1.25,
									head: -22,
									legL: -16,
									legR: 18,
								},
								{ face: "shocked", watches: "down left" },
							),
							shares: cheer({ thing: drumstick }),
						},
						{ shoe: { shoes: "white" } },
					)
						.at(96, -365)
						.scaled(1.12),
					1.16,
				),
				// He bites into the rim of the bucket, and loses a piece on the way.
				group(
					"thief",
					thing("", bucket).at(-254, -120).scaled(1.35).turned(12),
					animal("", "dog", { size: 460 }, { idle: run() }).at(-40, -392),
					thing("", drumstick).at(120, -372).scaled(0.8).turned(-40),
				).hidden(),
			],
			tray: { columns: 8, cell: 84 },
			speaker: "nz",
			items: {
				laser: {
					look: laser,
					hint: "激光笔给桌上的猫，让它追红点",
					says: "猫去追红点了！接着，我光脚踩了积木。",
				},
				shoe: {
					look: "running-shoe",
					hint: "运动鞋给光脚的姑娘，护脚",
					says: "穿好鞋！后来，我把狗看成了抱枕。",
				},
				glasses: {
					look: "glasses",
					lands: { at: [0, 322], size: 122, on: "nz", part: "face" },
					hint: "眼镜给红衣姑娘，看清楚",
					says: "看清了！后来邻居进了门：\n我没锁！钥匙呢？",
				},
				key: {
					look: icon("key", 90),
					at: [-80, 205],
					hint: "墙上松了的砖往右拨，里面的钥匙给门",
					says: "门锁好！再然后，狗开始流口水。",
				},
				bone: {
					look: "bone",
					held: "bone",
					hint: "骨头给狗，先占住嘴",
					says: "啃吧！对了，窗外还有只鸟，怕老鹰。",
				},
				memo: {
					look: sheet("eagle"),
					at: [-180, 345],
					onto: "window",
					hint: "铅笔拖到墙上的白纸，画好的老鹰拖到窗上",
					says: "鸟吓跑了！这时候，狗啃完了骨头。",
				},
				ball: {
					look: "soccer-ball",
					lands: { at: [-325, -372], size: 70 },
					hint: "足球给狗，跑远点",
					says: "去追吧！最后，咔嚓声吵醒了妹妹。",
				},
				headphone: {
					look: "headphone",
					hint: "耳机给睡着的妹妹，继续睡",
					says: "她听不见了！现在，饭前要……",
				},
				soap: {
					look: "soap",
					lands: { at: [109, 149], size: 89, on: "nz", part: "handR", look: "bubbles" },
					hint: "肥皂给红衣姑娘，饭前洗手",
					says: "手洗好了！我的炸鸡，我来了！",
				},
				cat: { by: "tap" },
				chicken: {
					by: "tap",
					plays: eat({ thing: icon("poultry-leg", 110) }),
					hint: "点一下桌上的炸鸡，开吃",
				},
				brick: { by: "right" },
				pencil: { look: "pencil", onto: ["paper", "nz"], says: [["nz", "画一只老鹰……画得真凶！"]] },
			},
			voices: { nz: "girl", sister: "girl" },
			lines: {
				1: ["nz", "我的炸鸡！！站住！！"],
				2: ["nz", "咦？我重生了？！回到了五分钟前！"],
				3: ["nz", "上辈子，先是猫跳上了桌子！"],
				21: ["nz", "咔嚓！上辈子的遗憾，真香！"],
				13: effect("eat", "4152_crunch"),
				14: ["sister", "好香……姐，你重生，怎么不带上我？"],
				15: effect("brush", "4152_draws"),
				17: effect("bark", "4152_dog"),
				18: effect("magic", "4152_reborn"),
				19: ["nz", "……一人一块！这辈子不留遗憾！"],
				22: ["nz", "抱不走！它说，这桌子是它的。"],
				20: ["nz", "还没到这一步！上辈子不是这个顺序。"],
				31: ["nz", "上辈子闯祸的不是我！给它们用。"],
			},
		}),
	};
});
