import type { Picture } from "../../engine";
import { Level4033 } from "../../game/subLevelCode4/Level4033";
import { cheer, type Face, motion, posing, shock, swing, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { facade } from "../kit/places";
import { partlyLit } from "../kit/places/place";
import { at, box, disc, drawing, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { balcony, balconySlab, branch, dustbin, houseWindow, stockings, tree } from "../kit/things";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { way } from "../scene/way";

export default level(Level4033, () => {
	/** Where something of the scene lies in the picture of the house. */
	const on = (x: number, y: number) => [450 + x, 850 - y] as const;
	const [WALL, MOULDING, SHADE] = ["#a8d5c8", "#fdf3e0", "#86b9ab"];
	const pane = (behind: "cat" | "plant" | "lamp") =>
		houseWindow({ width: 170, height: 190, color: "#ffd9a8", behind });
	const railing = balcony({ width: 300, height: 100 });
	const house = picture("house with a pole before it", 900, 1700, () => {
		const [doorX, doorY] = on(-190, 480);
		const [bathX, bathY] = on(-40, 100);
		const [outX, outY] = on(0, -228);
		const [poleX] = on(338, 0);
		return [
			box(0, 0, 900, 1250, WALL),
			times(46, (i) => box((i * 211) % 880, 20 + ((i * 7) % 38) * 32, 44 + (i % 3) * 8, 18, "#9dccbe", 3)),
			times(4, (i) => box(0, 205 + i * 335, 900, 14, MOULDING) + box(0, 219 + i * 335, 900, 9, SHADE)),
			hang(pane("cat"), ...on(70, 382)),
			hang(pane("plant"), ...on(-190, 720)),
			hang(pane("lamp"), ...on(70, 720)),
			// The balcony door has fallen shut.
			box(doorX - 78, doorY, 156, 220, MOULDING, 5),
			box(doorX - 66, doorY + 12, 132, 208, "#5f8fb0"),
			shape(
				`M${doorX - 66} ${doorY + 12}h46q-8 120 -46 196zM${doorX + 66} ${doorY + 12}h-46q8 120 46 196z`,
				"#f4b8a8",
			),
			box(doorX - 5, doorY + 12, 10, 208, MOULDING),
			disc(doorX + 14, doorY + 130, 7, "#c99a3a"),
			// The neighbour's bathroom, and behind it the tiles.
			box(bathX - 14, bathY - 14, 248, 256, MOULDING, 8),
			box(bathX, bathY, 220, 230, "#7fb6cf"),
			line(
				times(5, (i) => `M${bathX} ${bathY + 40 + i * 40}h220M${bathX + 30 + i * 42} ${bathY}v230`),
				"#93c5da",
				3,
			),
			// Outside it the air conditioner blows.
			box(outX, outY, 150, 92, "#eef1f4", 8),
			box(outX, outY + 76, 150, 16, "#c9d0d8", 6),
			disc(outX + 52, outY + 42, 32, "#b7c1cb"),
			disc(outX + 52, outY + 42, 9, "#8a95a1"),
			line(
				`M${outX + 100} ${outY + 22}h34M${outX + 100} ${outY + 38}h34M${outX + 100} ${outY + 54}h34`,
				"#b7c1cb",
				5,
			),
			line(`M${outX + 20} ${outY + 92}v20M${outX + 130} ${outY + 92}v20`, "#7d8894", 8),
			box(outX - 10, outY + 110, 170, 14, MOULDING, 5),
			// The street.
			box(0, 1240, 900, 460, "#d8c7b6"),
			box(0, 1240, 900, 16, "#b9a593"),
			line(
				`${times(9, (i) => `M${i * 118 - 20} 1256L${i * 142 - 120} 1700`)}M0 1330H900M0 1440H900`,
				"#c6b3a1",
				5,
			),
			box(poleX - 13, 0, 26, 1262, "#9a6a44"),
			box(poleX - 13, 0, 8, 1262, "#b98658"),
			box(poleX - 90, 396, 180, 18, "#7d5436", 4),
			times(4, (i) => box(poleX - 84 + i * 50, 376, 14, 22, "#e9e4da", 4)),
			line(`M0 330Q260 420 ${poleX - 76} 378Q800 360 900 344M0 362Q260 452 ${poleX - 26} 378`, "#4b4455", 4),
		].join("");
	});
	/** It was to be put up next week. */
	const pole = picture("telegraph pole on the ground", 300, 84, () =>
		[
			box(0, 34, 286, 22, "#8a5a38", 6) + box(4, 37, 278, 6, "#bd8558", 3),
			oval(286, 45, 10, 12, "#e0b98a"),
			[36, 74].map((x) => box(x, 4, 14, 78, "#7d5436", 4)).join(""),
			[36, 74].map((x) => [2, 68].map((y) => box(x - 2, y, 18, 13, "#f4efe6", 5)).join("")).join(""),
			line("M43 10Q10 14 14 34M81 10Q104 22 128 10", "#3a3546", 5),
		].join(""),
	);
	const coil = picture("short rope on a hook", 90, 130, () =>
		[
			line("M45 2V18", "#6b4230", 8),
			`<ellipse cx="45" cy="62" rx="32" ry="46" fill="none" stroke="#c99452" stroke-width="15"/>`,
			`<ellipse cx="45" cy="62" rx="32" ry="46" fill="none" stroke="#e6bd7e" stroke-width="6" stroke-dasharray="9 8"/>`,
			box(24, 50, 42, 18, "#b37d3f", 8),
			line("M62 66Q84 92 70 124", "#c99452", 12),
		].join(""),
	);
	const washingLine = picture("washing line", 190, 44, () =>
		[
			line("M4 8Q95 50 186 8", "#f7f4ee", 8),
			line("M4 8Q95 50 186 8", "#e0685a", 3),
			disc(6, 9, 6, "#6b4230"),
			disc(184, 9, 6, "#6b4230"),
		].join(""),
	);
	const pegged = picture("briefs with pegs", 92, 92, () =>
		[hang(icon("briefs", 88), 46, 52), line("M20 14V34M72 14V34", "#e0922f", 9)].join(""),
	);
	const sausages = picture("string of sausages", 170, 92, () =>
		[
			line("M6 6Q85 70 164 6", "#f3e6d0", 5),
			[
				[20, 24, 60],
				[56, 48, 18],
				[114, 48, -18],
				[150, 24, -60],
			]
				.map(
					([x, y, turn]) =>
						`<g transform="translate(${x} ${y}) rotate(${turn})">${box(-21, -11, 42, 22, "#a83f32", 11)}${box(-14, -7, 22, 5, "#d9705c", 3)}</g>`,
				)
				.join(""),
		].join(""),
	);
	const rod = picture("iron rod", 30, 230, () =>
		[
			box(6, 0, 18, 230, "#6f7a88", 5),
			box(9, 4, 5, 222, "#b3bdc9", 3),
			times(9, (i) => line(`M6 ${20 + i * 24}L24 ${12 + i * 24}`, "#59626f", 4)),
		].join(""),
	);
	const whip = picture("whip for a spinning top", 110, 110, () =>
		[
			line("M30 70Q10 30 48 20Q92 12 88 46Q84 70 58 60Q40 50 60 40", "#6b3f28", 7),
			line("M30 70L20 106", "#d9473c", 16),
			line("M26 84l-2 10", "#ffd45e", 16),
		].join(""),
	);
	/** What is long goes into the rope aslant. */
	const tied = (look: Picture, turn = 0) =>
		picture(`tied ${look.name}`, 92, 92, () =>
			at(46, 46, hang(look, 0, 0, 104 / Math.max(look.width, look.height)), 1, turn),
		);
	const duck = picture(
		"rubber duck",
		80,
		74,
		() =>
			shape("M8 40Q4 68 38 70Q74 70 74 42Q72 34 62 40Q50 46 40 40Q24 30 8 40z", "#ffcf3f") +
			disc(28, 26, 21, "#ffcf3f") +
			shape("M12 22L0 30L12 36z", "#f0803a") +
			disc(22, 22, 4.5, "#3a2a2a") +
			line("M42 52Q54 60 64 50", "#e0a52a", 5),
	);
	const curtain = picture(
		"bathroom curtain",
		240,
		246,
		() =>
			shape("M8 12H232L236 236Q216 246 198 236T160 236T122 236T84 236T46 236T4 236z", "#7cc4ea") +
			times(6, (i) => line(`M${26 + i * 37} 22Q${20 + i * 38} 120 ${24 + i * 38} 230`, "#5fadd8", 6)) +
			(
				[
					[60, 70],
					[168, 88],
					[96, 146],
					[190, 180],
				] as const
			)
				.map(([x, y]) => hang(duck, x, y, 0.62))
				.join("") +
			box(0, 4, 240, 13, "#b9794a", 6),
	);
	/** He sits in it up to his chest. */
	const bath = picture(
		"full bathtub",
		236,
		116,
		() =>
			times(8, (i) => disc(22 + i * 27, 34 - (i % 2) * 9, 21, i % 2 ? "#e4f4fc" : "#ffffff")) +
			box(2, 44, 232, 60, "#f4f6f8", 14) +
			box(0, 38, 236, 16, "#ffffff", 8) +
			box(0, 96, 236, 20, "#fdf3e0", 5) +
			box(0, 110, 236, 6, "#cdb9ac", 3),
	);
	const cap = drawing(
		"shower cap",
		160,
		96,
		() =>
			shape("M10 78Q4 8 80 6Q156 8 150 78z", "#ff9fb8") +
			times(6, (i) => disc(32 + (i % 3) * 46, i < 3 ? 32 : 58, 7, "#fff3f6")) +
			times(8, (i) => disc(14 + i * 19, 80, 12, "#ffc3d2")),
	);
	const steam = picture({ name: "steam", flies: true }, 150, 80, () =>
		line("M24 76q-18 -18 0 -36t0 -34M74 76q-18 -18 0 -36t0 -34M124 76q-18 -18 0 -36t0 -34", "#ffffff", 9),
	);
	/** Her own belt holds the rope to the railing. */
	const knot = picture(
		"belt round the railing",
		44,
		150,
		() =>
			box(14, 8, 16, 142, "#f7f0e2", 7) +
			box(4, 2, 36, 30, "#e9dfcb", 10) +
			line("M14 60l16 14M14 96l16 14", "#d8cbb2", 4),
	);
	const loop = picture(
		"rope round her",
		130,
		96,
		() =>
			// Twisted, in two turns, with loose ends: no belt.
			[8, 24]
				.map(
					(y) =>
						line(`M8 ${y}Q65 ${y + 20} 122 ${y}`, "#a06a2c", 15) +
						`<path d="M8 ${y}Q65 ${y + 20} 122 ${y}" fill="none" stroke="#f0d09a" stroke-width="11" stroke-dasharray="7 5"/>`,
				)
				.join("") +
			line("M62 32Q50 60 56 88M70 32Q88 54 84 80", "#a06a2c", 12) +
			`<path d="M62 32Q50 60 56 88M70 32Q88 54 84 80" fill="none" stroke="#f0d09a" stroke-width="8" stroke-dasharray="7 5"/>` +
			oval(66, 30, 15, 13, "#a06a2c") +
			oval(64, 27, 9, 7, "#f0d09a"),
	);

	/** The rope is round her; arms and legs look for something to stand on. */
	const dangles = (face: Face) =>
		motion(2.4, { face }, (share, _, length) => {
			const sway = swing(share, length, 2.4);
			return {
				handL: [150 + 6 * sway, 130 + 20 * sway],
				handR: [150 - 6 * sway, 130 - 20 * sway],
				sway: 5 * sway,
				legL: 20 + 16 * sway,
				legR: 20 - 16 * sway,
				clings: true,
			};
		});

	/** Under her feet, once she is down. */

	return {
		row: {
			configId: 4033,
			levelName: "自我营救",
			title: "阳台门被风关上了！\n把东西接成绳子，自己下楼",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
			isAi: 1,
		},
		...itemScene(Level4033, {
			place: partlyLit(house, facade({ only: [] })),
			isFixed: true,
			things: (acts) => [
				// Behind the door that has fallen shut.
				area("men_lian", -190, 375, 132, 210),
				thing("", tree({ width: 200, height: 300 })).at(268, -292),
				person(
					"nan",
					"man",
					{ clothes: "towel", top: "white", hat: cap, shadow: false },
					{
						idle: posing({ handL: [70, 190], handR: [40, 60] }, { face: "happy" }),
						asks: posing({ handL: [100, 230], handR: [60, 190] }, { face: "shy", looks: "left" }),
						"4033_13": shock(),
					},
				)
					.at(70, -152)
					.scaled(0.5),
				thing("", bath).at(70, -100),
				thing("", steam).at(50, 146),
				thing("", icon("musical-notes", 62)).at(140, 140),
				thing("", balconySlab({ width: 324, height: 52 })).at(-190, 240),
				thing("", railing).at(-190, 315),
				thing("jie", knot).at(-190, 294).hidden(),
				group("shade", shadowUnder(-186, -458, 206)).hidden(),
				way(10, [-190, 222], [0, -44], { size: 74, by: "knots", aside: 24 }),
				wearing(
					person(
						"nv",
						"woman",
						{ clothes: "sporty", top: "orange", bottom: "blue", shoes: "red", build: "tall", shadow: false },
						{
							...acts("nv"),
							idle: wave({ face: "worried" }),
							idle2: dangles("scared"),
							idle3: dangles("friendly"),
							idle4: cheer(),
							hit: dangles("dazed"),
							whistles: posing({ handL: [50, 150], handR: [40, 60] }, { face: "sly", looks: "left" }),
						},
						{ si_wa: { stockings: "purple" } },
					)
						.at(-190, 268)
						.scaled(0.6),
					thing("shengkou", loop).at(0, 176).hidden(),
				),
				// She stands behind it until she climbs over.
				thing("langan", railing).at(-190, 315),
				thing("ya", duck).at(130, -58),
				twoLooks("ljt", dustbin(), dustbin(true)).at(60, -430),
			],
			speaker: "nv",
			onto: "nv",
			items: {
				dian_xian_gan_2: {
					look: pole,
					worn: tied(pole, -60),
					at: [-160, -434],
					hint: "地上那根电线杆给她",
					says: "整根电线杆！……喂？有人听得见吗？",
				},
				sheng_zi_1: {
					look: coil,
					worn: tied(coil),
					at: [-312, 40],
					hint: "墙上挂着的黄绳子给她",
					says: "真的绳子！……怎么只有半米？",
				},
				ku_cha: {
					look: pegged,
					at: [248, 84],
					hint: "晾着的蓝裤衩给她，有弹性",
					says: "谁的裤衩？真结实，借用了！",
				},
				she: {
					look: "snake",
					at: [76, -192],
					hint: "空调上的绿蛇给她，别怕",
					says: "蛇哥，抓紧！……你没有手？！",
				},
				si_wa: {
					look: stockings("purple"),
					hint: "拉下她腿上的紫丝袜，接到绳子上",
					says: "广告说“怎么拉都不破”，信它一回！",
				},
				tal_mor: {
					look: sausages,
					worn: tied(sausages),
					at: [70, 246],
					hint: "窗户下面的腊肠给她",
					says: "腊肠！闻着真香，手别松！",
				},
				tie_gun: {
					look: rod,
					worn: tied(rod, 60),
					at: [-336, -300],
					hint: "左边墙角的铁棍给她",
					says: "铁棍！这段绳子最有骨气。",
				},
				shu_zhi: {
					look: branch(),
					worn: tied(branch()),
					at: [190, -330],
					hint: "小树伸出来的树枝给她",
					says: "树枝！还带四片叶子，环保。",
				},
				pibian: {
					look: whip,
					at: [62, -352],
					hint: "垃圾桶盖往上划开，里面的鞭子给她",
					says: "大爷抽陀螺的鞭子！他找了三天。",
				},
				liang_yi_sheng: {
					look: washingLine,
					worn: tied(washingLine),
					at: [248, 122],
					hint: "晾裤衩的那根绳子，也给她",
					says: "晾衣绳！晾了十年衣服，今天晾我。",
				},
				chuang_lian: { look: curtain, at: [70, -24], says: "这块布真长！……里面怎么有人？" },
				ljt: { by: "up" },
				shengkou: { by: "tap" },
				men_lian: { by: "tap" },
			},
			voices: { nv: "woman", nan: "man" },
			lines: {
				1: ["nv", "我就出来晒个太阳！……只能自己救自己了。"],
				13: ["nan", "我在洗澡！！帘子还我！！"],
				14: ["nv", "下来了！我救了我自己！"],
				15: ["nan", "谁看见我的裤衩了？"],
				16: ["nv", "……没看见。今天风真大。"],
				17: ["nv", "帘子后面有人在洗澡！"],
				18: ["nv", "先收衣服，再收绳子！"],
				20: ["nv", "这圈是保命的，解了我就掉下去！"],
				21: ["nv", "帘子在屋里，门又锁着！看看外面！"],
				19: ["nan", "洗澡呢，别往里扔东西！"],
				22: ["nv", "还差一截！我浑身上下，还有什么能拉长？"],
			},
		}),
	};
});
