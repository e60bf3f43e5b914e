import { Drawing } from "../../engine";
import { Level4057 } from "../../game/subLevelCode4/Level4057";
import { beHit, drink, eat, knock, motion, posing, shiver, shock, swing } from "../kit/figures";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { box, disc, hang, line, markup, oval, picture, repainted, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { doorFromEdge, dumbbell, hallBeyond, router, stench, toilet, whiteRadish } from "../kit/things";
import { vacuumCleaner } from "../kit/things/cleaners";
import { pyjamas } from "../kit/things/pyjamas";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { Thing, thing } from "../scene/thing";

export default level(Level4057, () => {
	const TUBE = picture(
		"squeeze bottle with a long tip",
		90,
		130,
		() =>
			box(40, 0, 10, 52, "#3f9c8c", 5) +
			shape("M30 46H60L64 60Q88 70 84 98Q80 128 45 128Q10 128 6 98Q2 70 26 60z", "#5cc9b4") +
			box(28, 44, 34, 14, "#3f9c8c", 5) +
			disc(45, 94, 27, "#fff6e4") +
			hang(icon("pile-of-poo", 40), 45, 93),
	);
	const PODS = picture("bowl of green soy beans", 110, 90, () =>
		[
			times(5, (i) => oval(24 + i * 15, 36 - (i % 2) * 10, 17, 9, i % 2 ? "#6fb84a" : "#8ccb5e")),
			shape("M4 38H106Q104 84 70 86H40Q6 84 4 38z", "#4f8fc4"),
			box(2, 34, 106, 10, "#86bbe4", 5),
		].join(""),
	);
	const SILENT = picture("router without a light", 100, 88, () =>
		repainted(markup(router()), { "#34a8f0": "#59606b", "#53e07a": "#59606b" }),
	);
	const heater = (isOn: boolean) =>
		picture(
			{ name: `switch of the seat heater ${isOn}`, flat: true },
			84,
			110,
			() =>
				box(0, 0, 84, 110, "#ffffff", 14) +
				line(
					"M24 44q-9 -10 0 -18t0 -16M42 44q-9 -10 0 -18t0 -16M60 44q-9 -10 0 -18t0 -16",
					isOn ? "#ff7a3d" : "#b4bcc6",
					6,
				) +
				box(16, 62, 52, 30, isOn ? "#ff8a4a" : "#c6ccd4", 15) +
				disc(isOn ? 53 : 31, 77, 12, "#ffffff"),
		);
	const WARMTH = picture({ name: "warmth", flies: true }, 240, 70, () =>
		times(2, (i) =>
			line(`M${16 + i * 190} 66q-14 -16 0 -32t0 -30M${36 + i * 190} 66q-14 -16 0 -32t0 -30`, "#ff8a4a", 7),
		),
	);
	const roll = (isFull: boolean) =>
		picture(
			isFull ? "roll on the wall" : "bare roll on the wall",
			80,
			100,
			() =>
				box(0, 12, 80, 8, "#9aa5b1", 4) +
				(isFull
					? box(10, 0, 60, 50, "#ffffff", 12) +
						box(10, 30, 52, 56, "#f6f3ee") +
						line("M12 84H60", "#d8d2c8", 3)
					: box(12, 6, 56, 20, "#c9a06a", 8)),
		);
	const STRIP = picture("strip of paper", 300, 46, () =>
		line("M6 26Q60 0 110 26T210 26T294 20", "#ffffff", 26),
	);
	const SWEEPER = picture("vacuum cleaner in the bathroom", 170, 112, () =>
		repainted(markup(vacuumCleaner()), {
			"#e0607c": "#3fa39a",
			"#a83f5b": "#2b7a74",
			"#ffb3c2": "#a8e3dc",
			"#7d2f45": "#2b5a58",
		}),
	);
	const NOZZLE = picture(
		"nozzle",
		120,
		84,
		() => box(48, 0, 24, 50, "#5a6672", 8) + shape("M10 84L30 44H90L110 84z", "#3fa39a"),
	);
	/** It lies on his thighs, and hangs down from his knees. */
	const BLANKET = picture(
		"blanket over his knees",
		230,
		170,
		() =>
			shape("M10 70H220L226 156H4z", "#b8403a") +
			times(15, (i) => line(`M${11 + i * 14.8} 154v14`, "#f7c46a", 5)) +
			line("M5 122H225M62 80L58 154M115 84V154M168 80L172 154", "#dd9a4e", 7) +
			shape(
				"M48 8Q115 24 182 8Q216 34 222 76Q220 102 170 102Q130 102 115 90Q100 102 60 102Q10 102 8 76Q14 34 48 8z",
				"#e2574c",
			) +
			line("M26 42Q115 60 204 42M80 16Q62 54 62 100M115 18V90M150 16Q168 54 168 100", "#f7c46a", 7),
	);
	const STOOL = picture(
		"stool",
		104,
		120,
		() =>
			shape("M18 14H32L24 120H8zM72 14H86L96 120H80z", "#b9794a") +
			box(18, 70, 68, 9, "#a5683c", 4) +
			box(0, 0, 104, 22, "#d99a5b", 9),
	);
	/** What is left of the radish. */
	const LEAVES = picture("radish leaves", 80, 50, () =>
		shape("M40 46Q2 40 0 14Q24 10 38 34Q34 8 52 0Q66 14 48 36Q66 20 80 26Q76 44 40 46z", "#5fb24e"),
	);
	const POD = icon("pea-pod", 76);
	/** Up it goes, and he with it. */
	const lifts = motion(1, { thing: dumbbell() }, (share, _, length) => {
		const high = Math.abs(swing(share, length, 2));
		return { handR: [74, 70 + 110 * high], handL: [40, 60], face: "straining", lean: 3 * high };
	});
	/** The telephone looks out of it, or stands out so far that it can be taken. */
	const pocket = (out: number) =>
		picture(
			`pocket on her front ${out}`,
			92,
			118,
			() =>
				(out ? hang(icon("mobile-phone", 76), 46, 90 - out) : "") +
				shape("M5 58H87V98Q85 114 69 114H23Q7 114 5 98z", "#e0a53a") +
				line("M10 70L46 92L82 70", "#b9822a", 4) +
				box(5, 58, 82, 11, "#f5c560", 4) +
				disc(46, 92, 6, "#fff1c8"),
		);

	const belt = picture("belt of the pocket", 116, 16, () => line("M3 4Q58 14 113 4", "#c98a2c", 7));

	return {
		row: {
			configId: 4057,
			levelName: "男友便秘",
			title: "男友坐了一小时，还没动静！\n十个办法，样样都试试",
			time: 120,
			tipType: "E",
		},
		clips: [effect("whoosh", "4057_18")],
		...itemScene(Level4057, {
			place: bathroom({ only: [], plain: true }),
			things: (acts) => [
				motto("速战速决", "blue", -140),
				thing("", hallBeyond()).at(262, 200),
				thing("chou", stench()).at(20, 30).scaled(0.1).hidden(),
				thing("", doorFromEdge()).at(84, -305),
				thing("", toilet({ width: 236, height: 262 }))
					.at(-140, -158)
					.scaled(1.28),
				twoLooks("wifi", router(), SILENT).at(-305, 400),
				twoLooks("jiare", heater(false), heater(true)).at(-322, 20),
				twoLooks("zhi", roll(true), roll(false)).at(26, 20),
				thing("", STOOL).at(20, -190),
				thing("re", WARMTH).at(-140, -90).hidden(),
				person(
					"nan",
					"man",
					{
						clothes: "tshirt",
						top: "sky",
						pose: "sits",
						knees: "ahead",
						young: true,
						holds: icon("mobile-phone", 70),
					},
					{
						...acts("nan"),
						idle: posing({ handL: [40, 60], handR: [70, 110] }, { face: "straining" }),
						fangpi: shiver({ length: 0.7, face: "startled" }),
						"4057_13": shiver({ face: "straining" }),
						idle4057_13: posing({ handL: [40, 60], handR: [60, 60] }, { face: "content" }),
						asks: posing(
							{ handL: [40, 60], handR: [104, 150], lean: -4 },
							{ face: "shy", thing: null, looks: "right" },
						),
					},
					{ reads: { holds: icon("lotion-bottle", 80) } },
				)
					.at(-140, -320)
					.scaled(1.25),
				thing("", BLANKET).at(-140, -200),
				thing("pi", stench()).at(-8, -130).scaled(0.24).faded(210).hidden(),
				thing("xichenqiji", SWEEPER).at(-290, -318).holding(thing("zhitiao", STRIP).at(200, 0).hidden()),
				person(
					"nv",
					"woman-red-hair",
					{ clothes: "sporty", top: "yellow" },
					{
						...acts("nv"),
						// It is cold out there, until she has something warm on.
						idle: knock({ face: "chilled", side: "left" }),
						waits: knock({ face: "desperate", side: "left" }),
						"4057_12": beHit(),
						idle4057_12: posing({ handR: [16, 186], handL: [40, 60] }, { face: "sick", thing: null }),
					},
					{
						shuiyi: { clothes: "tunic", top: "purple", pattern: "dots", trim: "yellow" },
					},
				)
					.at(256, -322)
					.scaled(1.2)
					.holding(
						thing("", belt).at(0, 136),
						thing("", pocket(0)).at(0, 142),
						thing("koudai", pocket(26)).at(0, 142),
						thing("shouji", pocket(52)).at(0, 142).hidden(),
					),
			],
			beside: [new Thing("guanzi").with(Drawing, { lineWidth: 12, color: 0x5a6672 })],
			isFixed: true,
			tray: { columns: 5 },
			items: {
				kaisailu: {
					look: TUBE,
					lands: { at: [44, -124], size: 62 },
					plays: shiver({ face: "startled" }),
					hint: "青色小药瓶给男友，他懂的",
					says: "凉！！凉凉凉！",
				},
				luobo: {
					look: whiteRadish(),
					plays: eat({ thing: whiteRadish() }),
					lands: { at: [30, -338], size: 60, look: LEAVES },
					hint: "白萝卜给男友，顺顺气",
					says: "萝卜通气……果然，只通了气。",
				},
				kafei: {
					look: "hot-beverage",
					plays: drink({ thing: icon("hot-beverage", 120) }),
					lands: { at: [-2, -126], size: 60 },
					hint: "咖啡给男友，提提神",
					says: "精神百倍！还能再坐三小时！",
				},
				yaling: {
					look: dumbbell(),
					plays: lifts,
					lands: { at: [-30, -352], size: 90 },
					hint: "哑铃给男友，使使劲",
					says: "嗯——！胳膊粗了，肚子没反应。",
				},
				wifi: {
					by: "tap",
					plays: shock(),
					hint: "点一下墙上的黑色路由器，断网",
					says: "没网了？！……那我看洗发水说明。",
				},
				jiare: {
					by: "tap",
					plays: posing({ handL: [70, 176], handR: [70, 176] }, { face: "content" }),
					hint: "点一下墙上白色的加热开关",
					says: "屁股暖了！更不想起来了。",
				},
				maodou: {
					look: PODS,
					plays: eat({ thing: POD }),
					lands: { at: [-140, -150], size: 90 },
					hint: "一碗毛豆给男友",
					says: "毛豆真香！……球赛几点开始？",
				},
				shuiyi: {
					look: pyjamas(),
					at: [-308, 178],
					plays: posing({ handL: [70, 130], handR: [96, 80] }, { face: "friendly", talks: true }),
					hint: "墙上的紫睡衣给门外的姑娘",
					says: [["nv", "暖和了！不催了，你慢慢来……好了没有？"]],
				},
				koudai: { by: "up" },
				shouji: {
					by: "tap",
					// Afterwards she has put it away.
					plays: posing(
						{ handL: [30, 40], handR: [44, 170], lean: -4 },
						{ face: "friendly", thing: icon("mobile-phone", 84) },
					),
					hint: "姑娘的黄口袋往上划，再点手机",
					says: [
						["nv", "给你放点流水声，哗——"],
						["nv", "……糟了，我更急了！"],
					],
				},
				xichenqi: {
					look: NOZZLE,
					lands: { at: [-272, -190], size: 110, turned: 70 },
					at: [-215, -335],
					plays: shock(),
					hint: "点一下地上的绿色吸尘器",
					says: "最后一卷纸！你给我回来！",
				},
				xichenqiji: { by: "tap", plays: shock() },
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nv", "好了没有？我也急！外面还冷！"],
				13: ["nan", "来了……来了……来——了！！"],
				14: ["nv", "……我忽然不急了。"],
				15: ["nan", "亲爱的……有纸吗？"],
				16: effect("fart", "4057_16"),
				17: effect("pour", "4057_17"),
				18: ["nv", "坐着的是他！我是站着急！"],
				20: ["nv", "我敲我的门！你快想想办法！"],
				21: ["nan", "别戳！刚有点感觉，又没了！"],
				19: ["nan", "我坐着呢，不冷！冷的在门外！"],
			},
		}),
	};
});
