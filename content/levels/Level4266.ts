import { Level4266 } from "../../game/subLevelCode4/Level4266";
import { adore, dance, give, hit, motion, point, posing, shake, shock, sweat, talk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { cave } from "../kit/places";
import { at, box, disc, faint, hang, line, picture, shape, times } from "../kit/shapes";
import { FIRELIGHT, SCREEN, shining } from "../kit/shining";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, silent, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

export default level(Level4266, () => {
	/** It glitters, and so he is seen in it. */
	const block = (found: number) =>
		shining(
			picture(`ice block ${found}`, 350, 500 - found * 44, () => {
				const low = 500 - found * 44;
				return found < 10
					? // The side that is turned away, the top, and the front through which he is seen.
						faint(
							0.3,
							shape(`M22 44L6 ${low - 20}L40 ${low}H316L346 ${low - 30}L330 30L290 8H64z`, "#6fd0ff"),
						) +
							faint(0.62, shape(`M286 52L330 30L346 ${low - 30}L316 ${low}L300 ${low - 14}z`, "#3aa3e0")) +
							faint(0.85, shape("M22 44L64 8H290L330 30L286 52L60 58z", "#d8f6ff")) +
							faint(0.6, shape(`M22 44L60 58L46 ${low - 46}L6 ${low - 20}z`, "#b4ecff")) +
							faint(0.5, shape("M70 64L104 62L62 130L62 84z", "#ffffff")) +
							faint(0.5, shape(`M250 ${low - 22}L284 ${low - 74}L288 ${low - 18}z`, "#ffffff")) +
							line(
								`M22 44L6 ${low - 20}L40 ${low}H316L346 ${low - 30}L330 30L290 8H64zM22 44L60 58L286 52L330 30M60 58L46 ${low - 46}L6 ${low - 20}M286 52L300 ${low - 14}L316 ${low}`,
								"#ffffff",
								5,
							)
					: "";
			}),
			{ ...SCREEN, reach: 460, strength: found < 10 ? 0.5 : 0 },
		);

	/** Shaggy from his back almost to the ground: each row of locks lies over the one beneath. */
	const wool = [84, 56, 28, 0]
		.map((down, row) =>
			times(10, (i) => {
				const [x, y] = [160 + i * 15, 112 + down + 0.62 * i * i];
				return shape(
					`M${x - 13} ${y}Q${x - 14} ${y + 34} ${x - 2} ${y + 56}Q${x + 14} ${y + 34} ${x + 12} ${y}Q${x} ${y - 12} ${x - 13} ${y}z`,
					["#8d5540", "#a4694d", "#7b4836"][(i + row) % 3],
				);
			}),
		)
		.join("");

	const BROWNS = ["#8d5540", "#a4694d", "#7b4836"];
	/** Locks in rows, each over the one beneath, wider towards the hem. */
	const shaggy = (rows: number, wide: number) =>
		times(rows, (i) => {
			const down = rows - 1 - i;
			const half = wide / 2 + down * 5;
			return times(8, (k) => {
				const [x, y] = [((k + (down % 2) * 0.5) / 7.5 - 0.5) * 2 * half, down * 27];
				return shape(
					`M${x - 17} ${y}Q${x - 18} ${y + 34} ${x - 2} ${y + 58}Q${x + 17} ${y + 34} ${x + 16} ${y}Q${x} ${y - 12} ${x - 17} ${y}z`,
					BROWNS[(k + down) % 3],
				);
			});
		});
	/** What has been cut from the mammoth, as it hangs there, and from the neck of whoever wears it. */
	const fleece = picture("mammoth fleece", 240, 260, () => at(120, 34, shaggy(7, 92)));
	const woolCoat = picture("coat of mammoth wool", 150, 130, () =>
		at(
			0,
			0,
			at(82, 30, shaggy(4, 26), 0.9, 38) + at(218, 30, shaggy(4, 26), 0.9, -38) + at(150, 14, shaggy(7, 120)),
			0.5,
		),
	);

	/** Another one, in a cliff of ice that rises from the ground higher than whoever stands before it. */
	const frozen = (what: IconName, coat = "") =>
		picture(
			`${what} in the ice`,
			380,
			700,
			() =>
				shape("M0 700L12 390L2 190L44 70L124 14L244 4L330 78L356 206L346 440L380 700z", "#a9daf6") +
				shape("M244 4L330 78L356 206L346 440L380 700H286L300 380L262 132z", "#7fbce6") +
				faint(0.9, hang(icon(what, 300), 172, 190) + coat) +
				faint(
					0.3,
					shape("M44 70L124 14L154 124L70 214zM244 4L330 78L262 132zM12 390L88 372L70 700H0z", "#e6f7ff"),
				) +
				faint(0.3, shape("M88 372L190 346L228 700H70z", "#e6f7ff")) +
				line(
					"M70 214L92 300L88 372L70 700M88 372L190 346L300 380M262 132L300 226L300 380L286 700",
					"#f2fbff",
					5,
				),
		);

	/** Nobody makes a fire without wood. */
	const campfire = picture(
		{ name: "hearth", stands: "firmly", carries: "on top", shines: FIRELIGHT },
		130,
		140,
		() =>
			line("M16 128L112 104M18 104L114 128", "#6f4426", 20) +
			[disc(16, 128, 8, "#e9c08c"), disc(114, 128, 8, "#e9c08c")].join("") +
			hang(icon("fire", 116), 65, 60),
	);

	const microwave = picture(
		"microwave",
		130,
		90,
		() =>
			box(0, 0, 130, 86, "#dfe5ec", 10) +
			box(10, 12, 80, 60, "#3d4656", 8) +
			box(18, 20, 64, 44, "#ffb84d", 6) +
			disc(110, 26, 8, "#7d8798") +
			disc(110, 50, 8, "#f0464d"),
	);

	/** The weather changed very suddenly. */
	const caughtByTheCold = motion(1, { face: "shocked" }, () => ({
		lean: 7,
		head: -6,
		handL: [22, 118],
		handR: [76, 168],
		legL: -16,
		legR: 15,
	}));
	/** She has to hold on to it. */
	const marvels = posing(
		{ lean: -4, head: -5, handL: [74, 188], handR: [94, 100] },
		{ face: "alarmed", looks: "right" },
	);

	return {
		row: {
			configId: 4266,
			orderId: 9912,
			levelName: "冰里的古人",
			title: "冻了一万年！想办法把他化开",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4266, {
			place: cave({ wall: "#5f7fb5", floor: "#bcd6ea", without: ["mouth"] }),
			things: (acts) => [
				twoLooks("meng_ma", frozen("mammoth", wool), frozen("elephant")).at(-212, 172).inSight(),
				// What hangs from the roof is seen on tall phones.
				area("teng_tiao", -160, 725, 270, 140),
				thing("bao_guo", icon("package", 104)).at(-300, -218),
				silent(
					person(
						"nan",
						"man-beard",
						{ clothes: "tunic", top: "orange", hair: "brown", holds: icon("bone", 100) },
						{ idle: caughtByTheCold, "4266_12": talk({ face: "happy" }) },
						{ coat: { clothes: "robe", top: "#8d5540", trim: "#7b4836", wears: fleece } },
					),
				)
					.at(212, -246)
					.scaled(1.08),
				stages("bing", 10, block).at(214, -268),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "suit", top: "white" },
					{ ...acts("nv"), idle: marvels, "4266_12": shock() },
				)
					.at(-172, -258)
					.scaled(1.1),
			],
			tray: { columns: 6 },
			speaker: "nv",
			onto: ["nv", "nan"],
			items: {
				hotDrink: {
					look: "teacup-without-handle",
					plays: give,
					hint: "一杯热的，慢慢浇",
					says: "浇点热茶……冰先喝了！",
				},
				salt: {
					look: "salt",
					lands: { at: [338, -222], size: 84 },
					plays: shake(),
					hint: "冬天路上结冰，撒什么？",
					says: "撒点盐！路上化雪就这么办。……有点香。",
				},
				fire: {
					look: "fire",
					lands: { at: [44, -212], size: 120, look: campfire },
					plays: point(),
					hint: "原始人最会生的那个",
					says: "生堆火！记得翻面，两边都要化。",
				},
				candle: {
					look: "candle",
					lands: { at: [272, -222], size: 84 },
					plays: give,
					hint: "点一根，像过生日",
					says: "点蜡烛！生日……哪年的？",
				},
				hammer: {
					look: "hammer",
					plays: hit(),
					hint: "冰太厚，轻轻敲一敲",
					says: "轻轻敲，轻轻……他眉毛动了！",
				},
				rooster: {
					look: "rooster",
					lands: { at: [-2, 426], size: 120, on: "nan" },
					plays: adore(),
					hint: "孵蛋的那家，请一位来",
					says: "公鸡来孵！它说老婆今天有事。",
				},
				nv2: {
					look: "radio",
					lands: { at: [-56, -232], size: 68 },
					plays: dance,
					hint: "歌也分冷热，来首最热的",
					says: "放首热歌！冰也跟着裂了！",
				},
				microwave: {
					look: microwave,
					lands: { at: [-232, -214], size: 112 },
					plays: sweat(),
					hint: "剪开快递：厨房里化冻肉用什么？",
					says: "开到“解冻”档，对不起前辈。",
				},
				maopi: {
					look: woolCoat,
					plays: give,
					hint: "给洞口的猛犸象剪剪毛，做件大衣",
					says: "猛犸毛大衣！还是他那个年代的款。",
				},
				"jiandao>bao_guo": { look: "scissors" },
				bao_guo: { by: "tap" },
				"jiandao>meng_ma": { says: [["nv", "毛一剪……原来是大象！"]] },
				teapot: {
					look: "teapot",
					plays: give,
					hint: "一杯不够，来一整壶",
					says: "热水来啦！哗——！",
				},
			},
			voices: { nan: "monster", nv: "woman" },
			lines: {
				1: ["nv", "天哪！冰里有个一万年前的人！"],
				2: ["nv", "他会告诉我们，人类最古老的秘密！"],
				3: ["nan", "阿——嚏！……你好，WiFi密码多少？"],
				4: ["nv", "这就是……\n人类最古老的\n秘密？"],
				22: ["nv", "公鸡说，冰太高，等化矮一点再上。"],
				23: ["nv", "冰还没化开，穿不上去。"],
				24: ["nv", "他的胡子？留了一万年，别剪！"],
				25: ["nv", "剪我干嘛？我又不是展品！"],
				26: ["nv", "几根藤条？不挡风，也不保暖。"],
				28: ["nv", "就差一点了！……咦，我的快递还没拆。"],
				29: ["nv", "我的快递！胶带缠得真紧，手撕不开。"],
				27: ["nv", "冰快化了！他穿这么少，出来准冻着。"],
			},
		}),
	};
});
