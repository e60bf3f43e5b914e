import { dark, light, line, oval, picture, shape, times } from "../shapes";

/** Off a lamp, and still lit. */
export const lampshade = (color = "#ff9e4f") =>
	picture(
		`lampshade ${color}`,
		190,
		140,
		() =>
			oval(95, 122, 88, 16, "#fff3b8") +
			shape("M56 10H134L184 118Q95 146 6 118z", color) +
			shape("M78 10H112L128 130Q95 136 62 130z", light(color, 0.4)) +
			oval(95, 10, 39, 7, dark(color, 0.24)) +
			times(12, (i) =>
				line(`M${14 + i * 14.7} ${120 + 9 * Math.sin((i * Math.PI) / 11)}v14`, dark(color, 0.24), 5),
			),
	);
